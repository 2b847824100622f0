// Reports success whatever it is called with, since it reads no arguments.
module.exports = () => ({ ok: true });
