#pragma once

#include "cards/staff/StaffTypes.h"
#include "cards/widgets/CardItem.h"
#include "ui/screens/UIBase.h"

class GameObjectPool;
class Label;
class Sprite;
class StaffBase;
class StaffCardUI;
struct TeamAbilityData;

/// A small card over the name of its place in the lineup.
class PreviewCardItem : public Unit::CardItem {
 public:
  void Describe(Fields& f) override;
  /// Without a player the place stays empty.
  void ApplyPlayer(const Ptr<PlayerBase>& player) override;
  /// Colours the caption: each shape of badge has its own colour, and without a badge the caption is grey.
  void SetAbility(const TeamAbilityData* ability);

 private:
  Ref<Sprite> sprite_position;
  Ref<Label> label_position;
};

/// A row of cards with the names of their places.
class PreviewCardItemList : public Component {
 public:
  void Describe(Fields& f) override;
  void ApplyList(std::span<const Ptr<PlayerBase>> players);
  void Clear();

 private:
  Ref<Object> grid;
  Ref<GameObjectPool> gameObjectPool;
};

/// A staff position, and the manager or coach who has it.
class PreviewStaffItem : public UIBase {
 public:
  void Describe(Fields& f) override;
  void Apply(Staff::Position position, const Ptr<StaffBase>& staff);

 private:
  Ref<Label> label_Position;
  Ref<StaffCardUI> card;
};
