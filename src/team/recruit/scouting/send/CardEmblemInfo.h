#pragma once

#include "ui/screens/UIBase.h"

class Grid;
class ScrollView;
class Sprite;
struct ManageScoutSendData;

/// The icons of the kinds of cards that a scout finds. If they don't all fit, they scroll by themselves.
class CardEmblemInfo : public UIBase {
 public:
  void Describe(Fields& f) override;
  void Apply(const ManageScoutSendData& data);

 protected:
  void OnUpdate() override;

 private:
  Ref<Object> go_All, item_Prefab;
  Ref<ScrollView> uiScrollView;
  Ref<Grid> uiGrid;
  std::vector<Ref<Sprite>> emblems;
};
