#pragma once

#include "net/PacketChecker.h"
#include "tests/support/GameTest.h"
#include "tests/support/Wire.h"

/// A client whose requests nobody answers.
struct Offline : GameTest {
  Offline() { PacketChecker::Refresh(std::numeric_limits<float>::infinity()); }
  void TestBody() override {}

  using GameTest::driver;
  Wire wire;
};
