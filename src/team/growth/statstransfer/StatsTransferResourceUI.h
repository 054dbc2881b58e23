#pragma once

class Button;
class CardUI;
class PlayerBase;
class StatsCompareUI;

/// The target and the resource, the card that is given up for it, side by side and stat by stat.
class StatsTransferResourceUI : public Component {
 public:
  void Describe(Fields& f) override;
  /// The resource may be null.
  void Apply(const Ptr<PlayerBase>& target, const Ptr<PlayerBase>& resource);

  Ref<CardUI> obj_TargetCard, obj_ResourceCard;

 private:
  Ref<Object> obj_Effect, label_ResourceCard;
  std::vector<Ref<StatsCompareUI>> lstCompareUI;
  Ref<Button> btn_StatsTransfer;
};
