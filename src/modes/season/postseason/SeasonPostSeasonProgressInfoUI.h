#pragma once

#include "ui/screens/UIBase.h"

class SeasonManager;

/// One block for each stage of the post-season, with the score of the user's series if there is one.
class SeasonPostSeasonProgressInfoUI : public UIBase {
 public:
  void Describe(Fields& f) override;
  void Apply(const SeasonManager& seasonMgr);

 private:
  /// The last block is the final's.
  std::vector<Ref<Object>> go_PostSeasonInfo;
};
