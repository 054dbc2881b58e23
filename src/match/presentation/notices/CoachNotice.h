#pragma once

#include "ui/screens/UIBase.h"

class Picture;

/// The coach explains a control, the first few times that it would have helped a user.
class CoachNotice : public UIBase {
 public:
  void Describe(Fields& f) override;
  void Explain();

 private:
  /// Counts the times.
  std::string preference;
  Ref<Picture> texture_Coach;
};
