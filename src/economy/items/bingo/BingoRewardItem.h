#pragma once

#include "ui/screens/UIBase.h"

class Picture;
struct BingoData;

/// The reward for a whole line of the bingo board, shown at the end of that line.
class BingoRewardItem : public UIBase {
 public:
  void Describe(Fields& f) override;
  void Apply(const BingoData& data, bool isComplete);
  void OnShowToolTip();
  void OnHideToolTip();

 private:
  Ref<Picture> texture;
  Ref<Object> go_Complete;
  std::string tooltipDesc;
};
