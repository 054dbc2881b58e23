#pragma once

#include "app/helpers/ExpireTimer.h"

/// Notices taps that keep landing on the very same spot, as a program's do. While it suspects one, the market asks for
/// four digits before it searches or sells.
class MacroBlocker : public Singleton<MacroBlocker> {
 public:
  MacroBlocker() { OnReset(); }

  /// In the market. What was counted outlasts a visit.
  void OnActive(bool value) { isActive = value; }
  /// Once a frame.
  void OnCheck();
  void Check(Vec2 position);
  bool IsMacro() const { return isMacro; }
  /// The user has shown that he is a person.
  void OnReset();

 private:
  struct Spot {
    Vec2 position{0};
    int equalsCount = 1;
  };

  /// The spots of some taps, and how often the most frequent one was hit.
  struct MacroInfo {
    /// False when the spot is not known.
    bool Hit(Vec2 position);
    void Push(const Spot& spot);

    int inputCount = 0, equalsCount = 1;
    std::vector<Spot> spots;
  };

  void CloseWindow();

  bool isActive = false, isMacro = false;
  /// The taps of the last seconds, and the most frequent spot of each such window before.
  MacroInfo mainData, subData;
  ExpireTimer window;
};
