#pragma once

#include "net/PacketChecker.h"
#include "tests/support/GameTest.h"
#include "tests/support/Wire.h"

/// A client that gets no answers to its requests.
struct Offline : GameTest {
  Offline() { PacketChecker::Refresh(std::numeric_limits<float>::infinity()); }
  void TestBody() override {}

  using GameTest::driver;
  Wire wire;
};
