#pragma once

class Button;
class CardUI;
class PlayerBase;
class StatsCompareUI;

/// Compares two cards stat by stat: the target, which gets stats, and the resource, which is given up for them.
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
