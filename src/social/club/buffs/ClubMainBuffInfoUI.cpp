#include "social/club/buffs/ClubMainBuffInfoUI.h"

#include "app/sound/AppSound.h"
#include "engine/layout/Template.h"
#include "engine/scene/FieldList.h"
#include "social/club/ClubManager.h"
#include "social/club/buffs/ClubBuffBoxUI.h"
#include "social/club/buffs/ClubBuffItemUI.h"
#include "social/club/scene/ClubInterface.h"

TEMPLATE("Club/House/BuffInfoUI", ClubMainBuffInfoUI)

void ClubMainBuffInfoUI::Describe(Fields& f) {
  FIELDS(lstItems);
  METHOD(OnOpenBuffBox);
}

void ClubMainBuffInfoUI::Init() {
  for (const Ref<ClubBuffItemUI>& item : lstItems) item->onExpire = {this, [] { ClubInterface::OnClubBuffList(); }};
}

void ClubMainBuffInfoUI::Apply() {
  const auto& slots = ClubManager::Inst().buffs().buffSlot;
  for (int index = 0; const Ref<ClubBuffItemUI>& item : lstItems) {
    item->SetActive(HasIndex(slots, index));
    if (HasIndex(slots, index)) item->Apply(slots[index], index + 1);
    ++index;
  }
}

void ClubMainBuffInfoUI::OnOpenBuffBox() {
  AppSound::PlayUISound(UIEffectSound::Ok);
  if (ClubBuffBoxUI::Open(ClubBuffBoxUI::Type::Function)) ClubInterface::OnClubBuffList();
}
