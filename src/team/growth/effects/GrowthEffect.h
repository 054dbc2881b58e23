#pragma once

#include "ui/screens/UIBase.h"

class ClipPlayer;
class GrowthSummaryUI;

/// The base of the full-screen animations that show the result of card growth. The user can leave one only after some
/// seconds.
class GrowthEffect : public UIBase {
 public:
  /// Layouts set `closeGuard`: for that many seconds the screen cannot be left.
  void Describe(Fields& f) override;
  /// The back key does nothing while this is shown.
  bool Shuts() override { return true; }
  bool IsClosable() const;

 protected:
  /// Starts the time in which the screen cannot be left, and plays that clip, or the first one if none is named.
  void Begin(std::string_view clip = {});
  /// Handles a tap on a button that closes the screen: plays a sound and, if the screen can be left already, hides it
  /// and runs `then`.
  void Leave(const Callback<>& then = {});

  Ref<GrowthSummaryUI> summary;
  Ref<ClipPlayer> staging;

 private:
  float closeGuard = 0;
  double startTime = 0;
};
