/** The day on which all tests take place, the local backend's too. */
exports.TODAY = Date.parse('2026-06-15T12:00:00Z');
