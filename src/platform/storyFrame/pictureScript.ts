/**
 * A function for the page of a story: draws the page as it stands and sends the picture to the app.
 * What the page loads from elsewhere has to be written into the drawing, which loads nothing.
 */
export const PICTURE_SCRIPT = `(async function (id) {
  function within(seconds, promise) {
    return Promise.race([promise, new Promise(function (_, fail) { setTimeout(fail, seconds * 1000); })]);
  }
  async function dataOf(address) {
    var file = await (await fetch(address)).blob();
    return new Promise(function (done) {
      var reader = new FileReader();
      reader.onload = function () { done(reader.result); };
      reader.readAsDataURL(file);
    });
  }
  async function draw() {
    var width = innerWidth, height = innerHeight, scale = Math.max(2, devicePixelRatio);
    var copy = document.documentElement.cloneNode(true);
    copy.querySelectorAll('script, link, base').forEach(function (node) { node.remove(); });
    copy.querySelectorAll('style').forEach(function (style) {
      style.textContent = style.textContent.replace(/:root\\b/g, 'html');
    });
    copy.style.width = width + 'px';
    copy.style.height = height + 'px';
    copy.style.display = 'block';
    copy.style.overflow = 'hidden';
    var ground = [document.documentElement, document.body]
      .map(function (node) { return getComputedStyle(node).background; })
      .find(function (background) { return !/^rgba\\(0, 0, 0, 0\\) none/.test(background); });
    if (ground) copy.style.background = ground;
    var page = new XMLSerializer().serializeToString(copy);
    var addresses = new Set(page.match(/https?:\\/\\/[^\\s"')<>]+\\.(png|jpe?g|gif|webp|svg|woff2?|ttf)/gi));
    await Promise.all([...addresses].map(async function (address) {
      try {
        var data = await within(3, dataOf(address));
        page = page.split(address).join(data);
      } catch (error) { /* The drawing goes without it. */ }
    }));
    var picture = new Image();
    picture.src = 'data:image/svg+xml;charset=utf-8,' + encodeURIComponent(
      '<svg xmlns="http://www.w3.org/2000/svg" width="' + width + '" height="' + height + '">' +
      '<foreignObject width="100%" height="100%">' + page + '</foreignObject></svg>');
    await picture.decode();
    var canvas = document.createElement('canvas');
    canvas.width = width * scale;
    canvas.height = height * scale;
    canvas.getContext('2d').drawImage(picture, 0, 0, canvas.width, canvas.height);
    return canvas.toDataURL('image/png');
  }
  var answer = { type: 'picture', id: id };
  try { answer.picture = await draw(); } catch (error) { answer.error = String(error); }
  parent.postMessage(answer, '*');
})`;
