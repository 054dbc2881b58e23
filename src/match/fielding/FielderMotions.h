#pragma once

// The variants of a fielder's motions, as his animation controller numbers them.

/// `RunType`. The first four follow `BALL_CATCH_DIRECTION`.
enum class RunMotion : int {
  Front = 1,
  Back,
  ForeHand,
  BackHand,
  BackOverForeHand,
  BackOverBackHand,
  AfterRebound = 20,
  Jog = 30,
  Running = 100,
  RunningOn,
  Walk = 201,
  SideStepForeHand = 300,
  SideStepBackHand,
};

/// `StopRunType`
enum class StopMotion : int {
  Plain = 1,
  Turning,
  SetForeHand = 13,
  SetBackHand,
  AfterMiss = 20,
  Short = 22,
  OffBase = 30,
  LastStep,
  AtFenceForeHand = 40,
  AtFenceBackHand,
};

/// `StepType`
enum class StepMotion : int {
  Front = 1,
  BackOverForeHand,
  BackOverBackHand,
  Brake,
  BrakeOverForeHand,
  BrakeOverBackHand,
  UnderTheBall,
  ForeHand,
  BackHand = 10,
  Backpedal = 12,
};

/// `nCommonDetailType` of a try that misses the ball.
enum class MissMotion : int {
  RunForeHand = 1,
  RunBackHand,
  Jump,
  JumpForeHand,
  JumpBackHand,
  Slide,
  DiveForeHand,
  DiveBackHand,
  FenceBackHand,
  FenceForeHand,
  FenceGiveUp,
};

/// `TouchBaseType`
enum class TouchMotion : int { Walking = 1, Running, AfterJump, AfterRunningCatch = 5 };
