#pragma once

#include "ui/lists/PagedStrip.h"

/// The pictures and captions that pass the time of a download: `<Use template="Common/LoadingGuideUI"/>`.
class LoadingGuideUI : public PagedStrip {
 public:
  void Describe(Fields& f) override;
  void OnClickPrev() { CenterOn(index() - 1); }
  void OnClickNext() { CenterOn(index() + 1); }

 protected:
  void OnEnable() override;

 private:
  bool isInit = false;
};
