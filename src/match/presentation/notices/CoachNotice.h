#pragma once

#include "ui/screens/UIBase.h"

class Picture;

/// The coach, who explains one control when the user seems to need it, but only a few times in all.
class CoachNotice : public UIBase {
 public:
  void Describe(Fields& f) override;
  void OnStart() override;
  void Explain();

  /// Shows the advice once the game has waited for the user for a while. Call it in every frame.
  void Await(bool isUsersTurn);
  /// Hides the advice, and starts waiting from 0 for the user's next turn.
  void Reset();

 private:
  /// The name of the setting that counts how often the advice was shown.
  std::string preference;
  /// In seconds.
  float patience = 1.5f, waited = 0;
  Ref<Picture> texture_Coach;
};
