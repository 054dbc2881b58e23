#pragma once

// Variants of a fielder's motions. Each is a value of a parameter of his animation controller, such as `RunType`.

/// Values of `RunType`. The first four are in the order of `BALL_CATCH_DIRECTION`.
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

/// Values of `StopRunType`.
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

/// Values of `StepType`.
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

/// Values of `nCommonDetailType` for a fielder who misses the ball.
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

/// Values of `TouchBaseType`.
enum class TouchMotion : int { Walking = 1, Running, AfterJump, AfterRunningCatch = 5 };
