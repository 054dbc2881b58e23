"""The poses that takes begin and end in, and the arms of a throw."""
from .keys import DEFAULTS, at, both

STAND = dict(DEFAULTS)
TOGETHER = dict(lh=(-.07, -.13, .28), le=(.7, -1, -.1), lw=(0, 0, .5), rh=(-.08, -.13, .22), re=(.7, -1, -.1), rw=(0, 0, .55))
ALERT = dict(lh=(.04, -.20, .38), le=(.6, -.9, -.3), lw=(-35, 20, .1), rh=(.04, -.24, .36), re=(.8, -.7, -.4), rw=(20, 10, .35))
# A fielder with the ball in his glove at his chest.
HOLD = dict(STAND, **TOGETHER, hips=(0, .92, 0), turn=(8, 12), chest=(10, 12), lf=(-.21, 0, .21, -6), rf=(.21, 0, .07, 22))
READY = dict(STAND, **ALERT, hips=(0, .80, 0), turn=(0, 38), chest=(0, 42), lf=(-.36, 0, .22, -14), rf=(.36, 0, .22, 14))
HANDS_ON_KNEES = dict(STAND, **both(rf=(.32, 0, .14, 14), rh=at(.25, .645, .085), re=(1, .1, -.3), rw=(70, 35, .35)),
                      hips=(0, .83, -.17), turn=(0, 46), chest=(0, 54), look=(0, 0))
HANDS_ON_HIPS = both(rh=(.045, -.37, .015), re=(1, 0, -.45), rw=(55, 35, .35))
# A runner in the moment when his right foot lands.
STRIDE = dict(STAND, hips=(0, .925, 0), turn=(-6, 17), chest=(8, 23), look=(0, 4), rf=(.06, 0, .37, 3, 8), lf=(-.10, .56, -.52, 0, 128),
              lh=(-.02, -.16, .28), le=(.2, -1, 0), rh=(.07, -.38, -.05), re=(.2, 0, -1), lw=(0, 0, .8), rw=(0, 0, .8))

# The poses of an overhand throw, in their order.
APART = dict(lh=(.16, -.02, .36), le=(1, -.2, -.2), lw=(60, 10, .4), rh=(.22, -.46, .10), re=(.6, .2, -1), rw=(30, -15, .55))
SPREAD = dict(lh=(.47, .08, .20), le=(.3, .2, -1), lw=(85, -10, .3), rh=(.48, -.10, -.06), re=(.1, 0, -1), rw=(75, -25, .55))
COCKED = dict(lh=(.44, -.05, .24), le=(.5, -.6, -.6), lw=(50, 0, .3), rh=(.30, .27, -.05), re=(1, -.6, -.4), rw=(45, 0, .55))
LAID_BACK = dict(lh=(.10, -.15, .27), le=(.4, -1, -.5), lw=(-20, 0, .6), rh=(.30, .17, -.21), re=(.8, -.1, .8), rw=(65, 35, .55))
RELEASE = dict(lh=(.04, -.17, .21), le=(.3, -.8, -.8), lw=(-20, 0, .6), rh=(.44, .35, .03), re=(1, -.8, .1), rw=(80, 5, .45))
THROUGH = dict(rh=(-.08, -.06, .57), re=(1, .2, -.1), rw=(100, -35, .25))
WRAPPED = dict(lh=(.10, -.30, .05), le=(.3, -.1, -1), rh=(-.36, -.33, .27), re=(.8, -.2, .6), rw=(70, -20, .3))
