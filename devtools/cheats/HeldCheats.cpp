/*
 * Lists the settings of two pages so that the inspector can show them in this order and write
 * edits straight into the fields by their addresses.
 */
#include "devtools/cheats/HeldCheats.h"

#include "devtools/frame/Inspector.h"
#include "engine/scene/FieldList.h"

INSPECT_ENUM(DEFENSE_PLAY_TEST_TYPE)

void cheat_defenser::Describe(Fields& f) {
  FIELDS(held, FumbleError, MufError, ThrowError, TunnelError, JuggleError, DefensePlayTest, DefenseTestType,
         FenceCatchTry, FeneCatchcFail, FenceCatchGiveup);
}

void cheat_camera::Describe(Fields& f) {
  FIELDS(held, active, shakeCount, shakeIntensity, limitAngleX, moveCameraY, fovSpeedMin, fovSpeedMax, fovAttack,
         fovDefense);
}
