/*
 * Holds one total in a `KtSvInt`, through which its reads and writes pass.
 */
#pragma once

#include "app/helpers/KTSV.h"

/// The user's training points.
class TrainingPoint {
 public:
  int Get() const { return mPoint.get(); }
  void Set(int value) { mPoint.set(value); }
  void Add(int value) { Set(Get() + value); }

 private:
  KTSV::KtSvInt mPoint{true};
};
