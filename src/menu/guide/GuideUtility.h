#pragma once

#include "app/tables/strings/StringGuideTBL.h"

namespace Guide::App::Utility {

inline bool IsActiveGuideByScene(int mainScene, int subScene) {
  return StringGuideTBL::GetActiveByScene(mainScene, subScene);
}

}  // namespace Guide::App::Utility
