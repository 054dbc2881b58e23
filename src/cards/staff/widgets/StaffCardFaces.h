#pragma once

#include "cards/staff/widgets/StaffCardUI.h"
#include "cards/widgets/CardFace.h"
#include "engine/scene/FieldList.h"
#include "engine/ui/Label.h"

namespace Unit {
class StaffBaseUI;
}

/// What the front, the back and the small face of a staff card have in common.
class StaffCardFace : public CardFace<StaffCardUI> {
 public:
  using StaffCardUI::Adjust;
  using StaffCardUI::Apply;
  void Apply(const Ptr<StaffBase>& staff) override;
  bool Adjust(const Ptr<StaffBase>& staff) override;
  void SetLockActive(bool isActive) override;
  Ref<Unit::StaffBaseUI> unit_StaffBase() const;

 protected:
  using CardFace::CardFace;
  virtual void DrawSide();

 private:
  void SetCardUI();
  void SetNameOption();
  void SetEffectCardBG();
};

/// The large front of a staff card.
class StaffFrontCardUI : public StaffCardFace {
 public:
  StaffFrontCardUI() : StaffCardFace(CardSide::Front) {}
};

/// The back of a staff card: the stats that it raises, and its team effect, which helps cards to grow.
class StaffBackCardUI : public StaffCardFace {
 public:
  struct TeamEffectUI {
    Ref<Label> label_Title, label_Desc;
    RECORD_FIELDS(label_Title, label_Desc)
  };
  struct StatUI {
    Ref<Label> label_StatName, label_StatValue;
    RECORD_FIELDS(label_StatName, label_StatValue)
  };
  struct StaffStatUI {
    /// Shows the values that are above 0; their index is their `PlayerAddStat`.
    void SetStat(std::span<const int> values) const;

    Ref<Label> label_Title;
    std::vector<StatUI> uiStats;
    RECORD_FIELDS(label_Title, uiStats)
  };

  StaffBackCardUI() : StaffCardFace(CardSide::Back) {}
  void Describe(Fields& f) override;
  void SetStaffTeamEffect(const Ptr<StaffBase>& staff);
  void SetStaffStat(const Ptr<StaffBase>& staff);

  Ref<Label> label_StyleTitle;
  TeamEffectUI uiTeamEffect;
  StaffStatUI uiStaffStat;

 private:
  void DrawSide() override;
};

/// The small front of a staff card, which can be dimmed.
class StaffSmallCardUI : public StaffCardFace {
 public:
  StaffSmallCardUI() : StaffCardFace(CardSide::Small) {}
  void Describe(Fields& f) override;
  void SetBlindActive(bool isActive);
  bool isDisable() const { return sprite_BlindBG && sprite_BlindBG->object().activeSelf(); }

  Ref<Sprite> sprite_BottomBG, sprite_BlindBG;

 private:
  void DrawSide() override;
};
