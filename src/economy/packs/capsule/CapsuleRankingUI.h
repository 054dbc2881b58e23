#pragma once

#include "ui/screens/UIBase.h"

class Label;
class ScrollView;
class Sprite;
class UITweenNumber;
class WrapContent;
namespace Capsule {
struct CapsuleRanking;
}

/// A row with a team that has won the first prize.
class CapsuleRankingItem : public UIBase {
 public:
  void Describe(Fields& f) override;
  /// Null leaves the row blank.
  void Apply(const Capsule::CapsuleRanking* winner);

 private:
  Ref<Sprite> sprite_Country;
  Ref<Label> label_Name;
};

/// The winners of the first prize scroll past here without end. Below them stand the user's coins.
class CapsuleRankingUI : public UIBase {
 public:
  void Describe(Fields& f) override;
  void Init() override;
  void Apply();
  void OnClickShop();

 protected:
  void OnUpdate() override;

 private:
  Ref<ScrollView> scrollViewUI;
  Ref<WrapContent> wrapContentUI;
  Ref<Object> label_NoRanking;
  Ref<UITweenNumber> label_Coin;
};
