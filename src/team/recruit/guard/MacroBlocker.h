#pragma once

#include "app/helpers/ExpireTimer.h"

/// Notices taps that keep landing on exactly the same spot, as those of a program do. While it suspects one, the user
/// has to type four digits before they can search or buy.
class MacroBlocker : public Singleton<MacroBlocker> {
 public:
  MacroBlocker() { OnReset(); }

  /// Switches the counting on or off; it only runs in the market. The counts are kept until the next visit.
  void OnActive(bool value) { isActive = value; }
  /// Counts a new tap, if there is one; called once in each frame.
  void OnCheck();
  void Check(Vec2 position);
  bool IsMacro() const { return isMacro; }
  /// Starts to count again, after the user has passed the check.
  void OnReset();

 private:
  struct Spot {
    Vec2 position{0};
    int equalsCount = 1;
  };

  /// The spots of some taps, and how often the most frequent one was hit.
  struct MacroInfo {
    /// Counts a tap; false if it was on a new spot.
    bool Hit(Vec2 position);
    void Push(const Spot& spot);

    int inputCount = 0, equalsCount = 1;
    std::vector<Spot> spots;
  };

  void CloseWindow();

  bool isActive = false, isMacro = false;
  /// The taps of the current time window, and the most frequent spot of each window before it.
  MacroInfo mainData, subData;
  ExpireTimer window;
};
