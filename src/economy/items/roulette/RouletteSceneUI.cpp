#include "economy/items/roulette/RouletteSceneUI.h"

#include "economy/items/roulette/gamble/RouletteGambleUI.h"
#include "economy/items/roulette/select/RouletteItemListBoxUI.h"
#include "economy/items/roulette/select/RouletteSelectUI.h"
#include "engine/layout/Template.h"
#include "engine/scene/FieldList.h"
#include "ui/screens/SceneUnitUI.h"

TEMPLATE("Roulette/RouletteSceneUI", RouletteSceneUI)

void RouletteSceneUI::Describe(Fields& f) { FIELDS(uiSceneUnit, uiSelect, uiGamble); }

void RouletteSceneUI::Init() {
  uiSceneUnit->Apply();
  uiSelect->Init();
  uiGamble->Init();
  uiSelect->SetActive(false);
  uiGamble->SetActive(false);
}

void RouletteSceneUI::Apply() {
  const Roulette::RouletteData* wheel = RouletteManager::Inst().GetRouletteData(openWheel);
  wheel && wheel->isValid() ? ActiveGambleUI(openWheel) : ActiveSelectUI();
}

void RouletteSceneUI::ActiveSelectUI() {
  openWheel = Roulette::eType::NONE;
  uiGamble->SetActive(false);
  uiSelect->SetActive(true);
  uiSelect->Apply({this, &RouletteSceneUI::ActiveGambleUI}, &RouletteItemListBoxUI::OpenDialog);
}

void RouletteSceneUI::ActiveGambleUI(Roulette::eType type) {
  openWheel = type;
  uiSelect->SetActive(false);
  uiGamble->SetActive(true);
  uiGamble->Apply(type);
}

void RouletteSceneUI::OnRecvRoulettePlay(int slotIndex) {
  if (uiGamble->isActive()) uiGamble->Action(slotIndex);
}

void RouletteSceneUI::OnRecvRouletteBreak() { uiGamble->Break(); }

bool RouletteSceneUI::isPlaying() const { return uiGamble->isActive() && uiGamble->isPlaying(); }

bool RouletteSceneUI::Shuts() {
  if (!uiGamble->isActive()) return false;
  if (!uiGamble->Shuts()) ActiveSelectUI();
  return true;
}
