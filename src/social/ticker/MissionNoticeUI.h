#pragma once

#include "ui/screens/UIBase.h"

class Label;
struct MissionNoticeData;

/// Names the missions that were just completed, one line for each kind.
class MissionNoticeUI : public UIBase {
 public:
  void Describe(Fields& f) override;
  /// With a negative time, the notice stays for as long as messages usually do.
  void Active(const std::map<int, MissionNoticeData>& messages, float activeTime);
  void OnClickClose();
  void Inactive() { SetActive(false); }

 protected:
  void OnUpdate() override;

 private:
  Ref<Label> label_Title;
  std::vector<Ref<Label>> lines;
  float shownFor = 0, hideTime = 0;
  bool isNotToast = false;
};
