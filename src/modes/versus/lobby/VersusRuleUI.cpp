#include "modes/versus/lobby/VersusRuleUI.h"

#include "app/sound/AppSound.h"
#include "engine/scene/FieldList.h"
#include "engine/ui/Toggle.h"
#include "modes/versus/VersusInfo.h"

TEMPLATE("Versus/VersusRuleUI", VersusRuleUI)

namespace {

using enum Versus::eInningType;
using Match::GameRule;

/// Indexed by toggle.
constexpr std::array kChoices{std::pair(GameRule::Normal, Inning1), std::pair(GameRule::Normal, Inning3),
                              std::pair(GameRule::Normal, Inning9), std::pair(GameRule::FullCount, Inning9)};

}  // namespace

void VersusRuleUI::Describe(Fields& f) {
  FIELD(toggle_Rule);
  METHOD(OnClick_ChangeRule_Inn1);
  METHOD(OnClick_ChangeRule_Inn4);
  METHOD(OnClick_ChangeRule_Inn9);
  METHOD(OnClick_ChangeRule_Fullcount);
}

void VersusRuleUI::Apply(VersusInfo& info) {
  curInfo = &info;
  SetActive(info.modeType() == Versus::eModeType::Action);
  for (int choice = 0; choice < Count(kChoices); ++choice) {
    if (kChoices[choice] == std::pair(info.setInfo.ruleType, info.inningType()))
      At(toggle_Rule, choice)->SetQuietly(true);
  }
}

void VersusRuleUI::Choose(int choice) {
  AppSound::PlayUISound(UIEffectSound::Ok);
  std::tie(curInfo->setInfo.ruleType, curInfo->setInfo.inningType) = At(kChoices, choice);
}
