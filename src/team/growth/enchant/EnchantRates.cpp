/*
 * Adds up the chance of an enchant from the level's table rate, the chosen materials, the trainer
 * and the team's staff, with events applied part by part.
 */
#include "team/growth/enchant/EnchantRates.h"

#include "cards/PlayerBase.h"
#include "cards/staff/StaffBase.h"
#include "cards/staff/StaffUtility.h"
#include "team/growth/enchant/EnchantTables.h"
#include "team/growth/materials/MaterialChoice.h"
#include "user/EVENT_INFO.h"
#include "user/UserBase.h"

namespace Events = Net::EVENT_INFO;

Ptr<StaffBase> EnchantRates::TeamStaff() {
  return Staff::StaffUtility::GetTeamEffStaff(Staff::TeamEffectType::Enchant, UserBase::Inst().TeamNo());
}

EnchantRates EnchantRates::Of(const PlayerBase& card, const MaterialChoice& materials,
                              const EnchantTrainerData* trainer) {
  const EnchantPerData* level = ManageEnchantPerTBL::Find(card.playerEnchant);
  // Without a row for the level all the parts are 0, so the bonuses alone never give a chance.
  if (!level) return {};
  int64_t equalPlayers = 0;
  for (const auto& material : materials.lstMatPlayers) {
    if (materials.IsEqualPlayer(*material))
      equalPlayers += ManageEnchantEqualPlayerTBL::Get_AdditionalRate(material->playerEnchant);
  }
  Ptr<StaffBase> staff = TeamStaff();
  // A trainer value of 50 under an event of 20 percent becomes 50 * 120 = 6000, against 5000
  // without one. The staff and card parts take no event.
  return {.baseRate = Term(level->maxPerValue, Events::enchantBaseEvtRate),
          .trainerRate = Term(trainer ? trainer->value : 0, Events::enchantTrainerEvtRate),
          .staffRate = Term(staff ? std::llround(staff->teamEffectVal()) : 0),
          .equalRate = Term(equalPlayers, Events::enchantMaterialEvtRate),
          .cardRate = Term(card.enchantbonus)};
}
