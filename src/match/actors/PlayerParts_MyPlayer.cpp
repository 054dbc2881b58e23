/*
 * Dresses the user-created player from the choices stored in his costume. The team's clothes go on
 * first, then the sets are registered and the role's outfit is shown, and the scale is applied
 * last. Parts other than coloured hair pass through `EquipParts_MyPlayer`, which loads a part
 * before it asks for its object and attaches it to an outfit.
 */
#include "match/actors/Player.h"

#include "cards/equipment/TeamUniformTBL.h"
#include "cards/myplayer/MyPlayerBase.h"
#include "match/actors/Hands.h"
#include "match/actors/PlayerParts.h"
#include "match/actors/ResourceCacheManager.h"

// `CostumeForm` selects both the mesh and the scale. An unknown uniform is noticed only after
// `Begin` has run, so a false result does not mean that nothing was touched.
bool PlayerParts::Initialize_MyPlayer(const MyPlayerBase& data, int CostumeForm, int nUniformID) {
  if (!player) return false;
  Begin();
  const auto* uniform = TeamUniformTBL::GetData(nUniformID);
  if (!uniform) return false;
  SetTeamEquip_MyPlayer(CostumeForm, uniform, data);
  SetEquipRole_MyPlayer();
  LoadScaleData(CostumeForm);
  // `ActiveSetItemEffect` plays nothing while this is false.
  playSetEffect = true;
  return true;
}

void PlayerParts::SetTeamEquip_MyPlayer(int scaleUID, const TeamUniformData* uniform, const MyPlayerBase& data) {
  if (!uniform) return;
  // Must come before `SetUniform_MyPlayer`, since `AddBackInfoMaterial` reads from it whether the
  // jersey has front digits.
  uniformData = TeamUniformTBL::Keep(uniform);
  SetUniform_MyPlayer(scaleUID, *uniform, data);
  SetBackInfo_MyPlayer(*uniform, std::max(data.playerData().backNO, 0));
}

void PlayerParts::SetUniform_MyPlayer(int scaleUID, const TeamUniformData& uniform, const MyPlayerBase& data) {
  constexpr int kPitcher = 1;
  const MyPlayerCostumeData& costume = data.costumeDataValue;
  if (isDisplayOnly()) ResetTeamParts();
  // The last digit decides: form 13 takes the fat mesh, form 12 the ordinary one.
  bool fat = IsUseFatMesh(scaleUID);
  EquipParts_MyPlayer(PartsType::Common, fat ? uniform.nBodyFat : uniform.nBody);
  // Needs the body just put on, and must precede `SetBackInfo_MyPlayer`, which paints the
  // materials added here.
  AddBackInfoMaterial();
  if (data.position == kPitcher) {
    EquipCap_MyPlayer(costume.GetValue(MyCostumeType::CAP), uniform);
  } else {
    EquipHelmet_MyPlayer(costume.GetValue(MyCostumeType::HELMET), uniform);
  }
  EquipParts_MyPlayer(PartsType::Common, uniform.nShoes);
  EquipBody_MyPlayer(costume.GetValue(MyCostumeType::UNDER_SHIRT), uniform);
  EquipPants_MyPlayer(fat, uniform, costume.GetValue(MyCostumeType::UNDER_STYLE));
}

void PlayerParts::EquipCap_MyPlayer(int capType, const TeamUniformData& uniform) {
  EquipParts_MyPlayer(PartsType::Common, capType != 0 ? uniform.nCap2 : uniform.nCap1);
}

void PlayerParts::EquipHelmet_MyPlayer(int type, const TeamUniformData& uniform) {
  // Types 0 and 1 depend on the side he bats from. For the others the ID is counted from the left
  // helmet, whatever his side: 500 gives 502.
  bool isSided = type == 0 || type == 1;
  EquipParts_MyPlayer(
      PartsType::Common,
      isSided ? uniform.GetHelmet(Match::Utility::BatsLeft(card().batterHand()), type == 1) : uniform.nHelmetL + 2);
}

void PlayerParts::EquipBody_MyPlayer(int bodyType, const TeamUniformData& uniform) {
  using enum PlayerEquipParts;
  // Sleeves of an earlier choice would otherwise stay on when the new one uses other slots, as in
  // going from type 2 to type 1. Types other than 1 and 2 put nothing back.
  for (auto sleeves : {armL, armR, underShirtHalf}) DeleteParts(PartsType::Common, sleeves);
  if (bodyType == 2) {
    EquipParts_MyPlayer(PartsType::Common, uniform.nUnderShirtLongL);
    EquipParts_MyPlayer(PartsType::Common, uniform.nUnderShirtLongR);
  } else if (bodyType == 1) {
    EquipParts_MyPlayer(PartsType::Common, uniform.nUnderShirtHalf);
  }
}

void PlayerParts::EquipPants_MyPlayer(bool bFat, const TeamUniformData& uniform, int pantsType) {
  EquipParts_MyPlayer(PartsType::Common, uniform.GetPants(bFat, pantsType));
}

Ref<Object> PlayerParts::EquipParts_MyPlayer(PartsType list, int partsID) {
  const auto* part = PlayerDefinePartsItemTBL::Find(partsID);
  if (!part) return {};
  partsMgr->LoadParts_PartsID(partsID);
  return Attach(list, *part, partsMgr->GetPartsObject(*player->playerObject, *part, IsSetPart(partsID), -1));
}

Ref<Object> PlayerParts::EquipParts_MyPlayer(int partsID) {
  auto list = ListForRole(partsID);
  return list ? EquipParts_MyPlayer(*list, partsID) : nullptr;
}

Ref<Object> PlayerParts::EquipPartsColor_MyPlayer(int partsID, int colorUID) {
  const auto* part = PlayerDefinePartsItemTBL::Find(partsID);
  // Other kinds of parts are refused, as the result goes to the common outfit whatever the role.
  if (!part || part->eType != PlayerEquipParts::hair) return {};
  partsMgr->LoadParts_PartsID(partsID);
  Ref<Object> hair = partsMgr->GetPartsObject_MyPlayer(*player->playerObject, *part, colorUID, IsSetPart(partsID));
  return Attach(PartsType::Common, *part, hair);
}

// Runs after the clothes are on, because `RegEquipSetPartsList` copies the worn parts that belong
// to `setList`. That list must be ready before the role is shown, which may start the glow.
void PlayerParts::SetEquipRole_MyPlayer() {
  setList = MapEquipment(tableRecord()).setList;
  RegEquipSetPartsList();
  FindGoggles();
  ActivePlayerRoleParts();
}

void PlayerParts::ActivePlayerRoleParts_MyPlayer() {
  if (!player) return;
  // A catcher who is not batting ends up with `total`, which hides all three role outfits. The
  // batting side below comes from the card alone, without the pitcher's arm.
  bool inField = player->isDefender() && player->playerRole != E_PLAYER_POSITION::ePP_C;
  ActivePartsRole(player->isBatter() ? PartsType::Atk : inField ? PartsType::Def : PartsType::total);
  if (player->isBatter()) ShowBatterGear(true, Match::Utility::BatsLeft(card().batterHand()));
  FinishRole();
}
