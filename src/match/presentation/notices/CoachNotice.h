#pragma once

#include "ui/screens/UIBase.h"

class Picture;

/// The coach explains a control, the first few times that it would have helped a user.
class CoachNotice : public UIBase {
 public:
  void Describe(Fields& f) override;
  void OnStart() override;
  void Explain();

  /// Explains once the user has let the game wait for him. Call it in every frame.
  void Await(bool isUsersTurn);
  /// For the next time that it is his turn.
  void Reset();

 private:
  /// Counts the times.
  std::string preference;
  /// In seconds.
  float patience = 1.5f, waited = 0;
  Ref<Picture> texture_Coach;
};
