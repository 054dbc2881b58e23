/*
 * Switches each marker by its own flag and passes over absent ones.
 */
#include "match/stadium/StadiumHRUI.h"

COMPONENT(StadiumHRUI)

void StadiumHRUI::Set(bool isL, bool isC, bool isR) {
  for (auto [marker, isOn] : {std::pair(go_CyclingL, isL), {go_CyclingC, isC}, {go_CyclingR, isR}}) {
    if (marker) marker->SetActive(isOn);
  }
}
