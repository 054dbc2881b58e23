#include "crafting/widgets/EffectCardManufacture.h"

#include "app/sound/AppSound.h"
#include "app/text/TextUtility.h"
#include "cards/utility/PlayerUtility.h"
#include "cards/utility/SearchUtility.h"
#include "cards/widgets/DualCardItem.h"
#include "engine/scene/FieldList.h"
#include "ui/boxes/MessageUI.h"
#include "ui/screens/MainUI.h"
#include "ui/screens/UIUtil.h"

TEMPLATE("EffectUI/EffectLegendManufacture", EffectCardManufacture)
TEMPLATE("EffectUI/EffectLegendTopCard", EffectCardManufacture)
TEMPLATE("EffectUI/EffectMonsterCard", EffectCardManufacture)

namespace {

struct Look {
  UI slot;
  const char* layout;
  StringId inMailbox;
};
constexpr Look kLooks[] = {{UI::LegendManufacture, "EffectUI/EffectLegendManufacture", StringId{940047}},
                           {UI::LegendTopManufacture, "EffectUI/EffectLegendTopCard", StringId{940508}},
                           {UI::MonsterManufacture, "EffectUI/EffectMonsterCard", StringId{942006}}};

}  // namespace

void EffectCardManufacture::Open(Kind kind, const Ptr<PlayerBase>& player) {
  const Look& look = At(kLooks, kind);
  if (!player) return MessageUI::Active(look.inMailbox);
  if (auto effect = MainUI::ActiveUI<EffectCardManufacture>(look.slot, look.layout)) effect->Apply(kind, player);
}

void EffectCardManufacture::Describe(Fields& f) {
  GrowthEffect::Describe(f);
  FIELDS(dualCard, label_Name, label_ResultAuctionPrice, MaterialGroup);
  METHOD(OnClickClose);
  f("OnAniEvent_Legend", this, [] { AppSound::PlayUISound(UIEffectSound::Card_Draft_Legend); });
  f("OnAniEven_CardOpen", this, [] { AppSound::PlayUISound(UIEffectSound::Card_Draft_Open); });
}

void EffectCardManufacture::Apply(Kind kind, const Ptr<PlayerBase>& player) {
  using namespace Manage::Utility;
  kind_ = kind;
  dualCard->Apply(player);
  UIUtil::SetLabel(label_Name, GetPlayerYearNameText(player->playerID()));
  UIUtil::SetLabel(label_ResultAuctionPrice, GetMoneyText(player->price));
  ApplyMaterialLabel(MaterialGroup, player->playerID());
  Begin();
}

void EffectCardManufacture::OnClickClose() {
  Leave([kind = kind_] { MessageUI::Active(At(kLooks, kind).inMailbox); });
}
