/** Letters, what it takes of the taxable income in per cent, and where to pay. */
const STATES = `
Alabama AL 4.5 revenue.alabama.gov
Alaska AK 0 tax.alaska.gov
Arizona AZ 2.5 azdor.gov
Arkansas AR 3.9 dfa.arkansas.gov
California CA 6 www.ftb.ca.gov
Colorado CO 4.4 tax.colorado.gov
Connecticut CT 5 portal.ct.gov/drs
Delaware DE 5.5 revenue.delaware.gov
District Of Columbia DC 6.5 otr.cfo.dc.gov
Florida FL 0 floridarevenue.com
Georgia GA 5.2 dor.georgia.gov
Hawaii HI 7 tax.hawaii.gov
Idaho ID 5.3 tax.idaho.gov
Illinois IL 4.95 tax.illinois.gov
Indiana IN 3 www.in.gov/dor
Iowa IA 3.8 revenue.iowa.gov
Kansas KS 5.4 www.ksrevenue.gov
Kentucky KY 4 revenue.ky.gov
Louisiana LA 3 revenue.louisiana.gov
Maine ME 6.5 www.maine.gov/revenue
Maryland MD 4.75 www.marylandcomptroller.gov
Massachusetts MA 5 www.mass.gov/dor
Michigan MI 4.25 www.michigan.gov/taxes
Minnesota MN 6.8 www.revenue.state.mn.us
Mississippi MS 4.4 www.dor.ms.gov
Missouri MO 4.7 dor.mo.gov
Montana MT 5.5 revenue.mt.gov
Nebraska NE 5 revenue.nebraska.gov
Nevada NV 0 tax.nv.gov
New Hampshire NH 0 www.revenue.nh.gov
New Jersey NJ 5 www.nj.gov/treasury/taxation
New Mexico NM 4.7 www.tax.newmexico.gov
New York NY 5.5 www.tax.ny.gov
North Carolina NC 4.25 www.ncdor.gov
North Dakota ND 2 www.tax.nd.gov
Ohio OH 2.75 tax.ohio.gov
Oklahoma OK 4.5 oklahoma.gov/tax
Oregon OR 8.75 www.oregon.gov/dor
Palau PW 0 www.palaugov.pw
Pennsylvania PA 3.07 www.revenue.pa.gov
Rhode Island RI 4.5 tax.ri.gov
South Carolina SC 6 dor.sc.gov
South Dakota SD 0 dor.sd.gov
Tennessee TN 0 www.tn.gov/revenue
Texas TX 0 comptroller.texas.gov
Utah UT 4.5 tax.utah.gov
Vermont VT 6.6 tax.vermont.gov
Virginia VA 5.5 www.tax.virginia.gov
Washington WA 0 dor.wa.gov
West Virginia WV 4.5 tax.wv.gov
Wisconsin WI 5.3 www.revenue.wi.gov
Wyoming WY 0 revenue.wyo.gov`;

type TaxState = { letters: string; percent: number; paymentUrl: string };

const states = new Map(
  STATES.trim()
    .split('\n')
    .map((line): [string, TaxState] => {
      const [paymentPage, percent, letters, ...name] = line.split(' ').reverse();
      return [
        name.reverse().join(' '),
        { letters: letters!, percent: Number(percent), paymentUrl: `https://${paymentPage}` },
      ];
    }),
);

/** A state by its name, as answers hold it. */
export const findState = (name: string): TaxState | undefined => states.get(name);

export const nameOfState = (letters: string): string =>
  [...states].find(([, state]) => state.letters === letters)?.[0] ?? letters;

export const FEDERAL_PAYMENT_URL = 'https://www.irs.gov/payments';
