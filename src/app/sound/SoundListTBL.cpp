/*
 * Fills `lstSound` from the file that `fileName()` gives, and returns whether that worked.
 */
#include "app/sound/SoundListTBL.h"

TABLE(SoundListTBL)

bool SoundListTBL::Load() { return lstSound.Load("TBL", fileName(), false); }
