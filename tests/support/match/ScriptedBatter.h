#pragma once

/// A user at the plate whose eye and hands are as good as one asks.
namespace ScriptedBatter {

/// While a pitch flies: how long he should wait before he swings.
float SecondsToBestSwing();

}  // namespace ScriptedBatter
