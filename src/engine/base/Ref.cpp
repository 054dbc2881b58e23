/*
 * Frees a life's state when its last holder lets go.
 */
#include "engine/base/Ref.h"

void Life::Release(State* state) {
  if (--state->holders == 0) delete state;
}
