/*
 * Works out which assets a match needs and has them loaded before the models are built. Walking
 * through both teams, it loads animators, name plates and digits directly but only collects part
 * ids in listUseParts, which LoadParts works off at the end. A match does this in queued steps
 * whose order matters, whereas tool mode loads just the common assets and does so at once. The
 * flags isTool and isViewer also decide whether set effects are loaded for the whole table or only
 * for the sets that a player wears.
 */
#include "app/assets/AssetLoader.h"
#include "cards/PlayerBase.h"
#include "cards/equipment/EquipSetEffectTBL.h"
#include "cards/equipment/TeamUniformTBL.h"
#include "cards/myplayer/MyPlayerBase.h"
#include "cards/tables/PlayerPartsTBL.h"
#include "engine/ui/Clip.h"
#include "league/tables/TeamListTBL.h"
#include "match/actors/ResourceCacheManager.h"
#include "match/core/DataManager.h"
#include "match/core/GameManager.h"
#include "match/core/Instance.h"
#include "match/core/RescLoader.h"
#include "match/core/Team.h"
#include "match/modules/homerun/HRDerby.h"

namespace {

Match::Team& TeamOf(bool bHome) {
  // Needs a game manager with both teams, so callers have to make sure that a match exists.
  return *(bHome ? Match::Instance::gameMgr->homeTeam : Match::Instance::gameMgr->awayTeam);
}

int UniformOf(const Match::Team& team, bool bHome) {
  return bHome ? team.teamInfo->homeUniformID : team.teamInfo->awayUniformID;
}

/// A team whose uniform is unknown wears its club's own.
void RepairUniform(Match::Team& team, bool bHome) {
  const auto* club = TeamListTBL::Find(team.teamInfo->teamID);
  // Both uniforms are replaced even though only the one for this side was checked. A team that the
  // club table doesn't know keeps what it has.
  if (!club || TeamUniformTBL::Find(UniformOf(team, bHome))) return;
  team.teamInfo->homeUniformID = club->homeUniform();
  team.teamInfo->awayUniformID = club->awayUniform();
}

/// A home run contest shows only the man who pitches, and the user's batter, who is always on the away team.
bool IsSeen(Match::Player& player, bool bBatter, bool bHome, int slot) {
  const Ptr<Match::HRDerby>& contest = Match::Instance::dataMgr->hrDerby;
  if (!Match::Instance::gameMgr->isHomerun() || !contest) return true;
  if (!bBatter) return slot == 0;
  auto entrant = contest->players.FindUserControlPlayer();
  if (bHome || !entrant || player.matchId() != entrant->matchId()) return false;
  // Handing over the user's data is a side effect that must happen here, because
  // LoadPlayerResource reads myPlayerBase right afterwards.
  if (entrant->myPlayer) player.SetMyPlayerBase(entrant->myPlayer);
  return true;
}

}  // namespace

void ResourceCacheManager::Initialize(bool bTool) {
  Destroy();
  // Destroy leaves these entries in place. If they stayed, LoadSetEffect would take the effects
  // for loaded and skip their textures, which Destroy has just dropped.
  setItemEffData.clear();
  isTool = bTool;
  isViewer = false;
  if (bTool) {
    LoadForceResource();
    return LoadParts();
  }
  // Each step runs later and captures this, so the cache must still exist then. TeamOf is also
  // called only when its step runs.
  auto queue = [](auto step) { Match::RescLoader::ADD(Match::RescType::Cache, [step] { return step(), true; }); };
  queue([this] { LoadForceResource(); });
  queue([this] { PreLoadTeamResource(TeamOf(true), true); });
  queue([this] { PreLoadTeamResource(TeamOf(false), false); });
  // Has to be the last step, because the steps before it fill listUseParts.
  queue([this] { LoadParts(); });
}

void ResourceCacheManager::Initialize_Viewer() {
  // Doesn't call Destroy, so assets that are already cached remain available.
  isTool = false;
  isViewer = true;
  LoadForceResource();
}

void ResourceCacheManager::Initialize_MyPlayer() { LoadForceResource_MyPlayer(); }

void ResourceCacheManager::LoadForceResource() {
  LoadForceResource_MyPlayer();
  LoadMaterial("Player/Materials/", kEdge);
  LoadMaterial("Player/Materials/", kPlasma);
  setItemEffAnimation = AssetLoader::LoadAsset<Clip>(kStartClip);
  setItemEffAnimation2 = AssetLoader::LoadAsset<Clip>(kEndClip);
  if (!setItemEffAnimation || !setItemEffAnimation2) Log::Warning("{0} or {1} is missing", kStartClip, kEndClip);
  // Without a uniform this does something only in tool mode, where it loads all name plates.
  PreLoadNameTexture(nullptr, "", false);

  using enum PlayerPitcherHand;
  // The hand matters only if the controller is missing: it then selects the fallback motion.
  LoadAnimator("Common/P_L", false, ToInt(L_Over));
  LoadAnimator("Common/P11000004", false, ToInt(L_Side));
  LoadAnimator("Common/P11000005", false, ToInt(L_Under));
  LoadAnimator("Common/P11000001", false, ToInt(R_Side));
  LoadAnimator("Common/P11000002", false, ToInt(R_Under));

  // Adds the ids 30700001 to 30700004 to the list; the loading itself is left to LoadParts.
  for (int tone = 1; tone <= 4; ++tone) AddListUseParts(kCatcherHand + tone);
  if (isTool || isViewer) PreLoadPlayerSetItemCheck({}, nullptr);
}

void ResourceCacheManager::PreLoadTeamResource(Match::Team& team, bool bHome) {
  // The uniform comes first, because the digits and the name plates depend on it.
  RepairUniform(team, bHome);
  PreLoadBackNumber(UniformOf(team, bHome));
  PreLoadPlayerResource(team, true, bHome);
  PreLoadPlayerResource(team, false, bHome);
  PreLoadUniform(TeamUniformTBL::GetData(UniformOf(team, bHome)));
}

void ResourceCacheManager::PreLoadPlayerResource(Match::Team& team, bool bBatter, bool bHome) {
  using Slots = std::span<const Ptr<Match::Player>>;
  // The slot also counts empty places, so that slot 0 is the first place in the list and not the
  // first player found.
  for (int slot = 0; const auto& player : bBatter ? Slots(team.batters) : Slots(team.pitchers)) {
    if (player && IsSeen(*player, bBatter, bHome, slot))
      LoadPlayerResource(*player, bBatter, bHome, IsSeasonAITeam(bHome));
    ++slot;
  }
}

bool ResourceCacheManager::IsSeasonAITeam(bool bHome) {
  return Match::Instance::gameMgr && Match::Instance::gameMode() == Match::GameMode::Season &&
         !TeamOf(bHome).isMyTeam();
}

void ResourceCacheManager::LoadPlayerResource(Match::Player& player, bool bBatter, bool bHome, bool isSeasonAITeam) {
  bool isMyPlayer = player.isMyPlayer();
  // The user's parts data is a local copy that parts points to, so it has to live until the end of
  // the function.
  PlayerPartsData made = isMyPlayer ? player.GetPartsData() : PlayerPartsData{};
  const auto* parts = isMyPlayer ? &made : PlayerPartsTBL::GetData(player.playerBase->playerData->partsID);
  if (!parts) return;

  LoadPlayerAnimator(*parts, bBatter);
  if (isMyPlayer && player.myPlayerBase) {
    LoadAnimator(player.myPlayerBase->playerMotionPath, bBatter);
    LoadAnimator(player.myPlayerBase->mirrorMotionPath, bBatter);
  }
  PreLoadNameTexture(TeamUniformTBL::Find(UniformOf(TeamOf(bHome), bHome)), parts->szNameTexture, isMyPlayer);
  // Attack and defense parts are both noted, whichever list the player came from. This happens
  // before the check of hasParts, so a player without equipment still gets the default parts.
  PreLoadPlayerDefaultParts(parts->HasLongSleeves(isMyPlayer), parts->nAtkEquip);
  PreLoadPlayerDefaultParts(parts->HasLongSleeves(isMyPlayer), parts->nDefEquip);

  EquipMapping mapping = CheckEquipParts(*player.playerBase, !bBatter, player.GetSetEquipIDs(), isSeasonAITeam, parts);
  if (!mapping.hasParts) return;
  PreLoadPlayerEquipItemParts(mapping.hashAtk);
  PreLoadPlayerEquipItemParts(mapping.hashDef);
  PreLoadPlayerSetItemCheck(mapping.setList, &player);
}

bool ResourceCacheManager::PreLoadUniform(const TeamUniformData* uniform) {
  if (!uniform) return false;
  const TeamUniformData& u = *uniform;
  for (int partsID :
       {u.nUnderShirtLongL, u.nUnderShirtLongR, u.nUnderShirtHalf, u.nCap1,    u.nCap2,    u.nHelmetR,  u.nHelmetL,
        u.nHelmetDR,        u.nHelmetDL,        u.nBody,           u.nBodyFat, u.nPants,   u.nPantsFat, u.nPantsShort,
        u.nPantsShortFat,   u.nShoes,           u.nCBody,          u.nCFoot,   u.nCHelmet, u.nCGlove,   u.nCGloveR}) {
    AddListUseParts(partsID);
  }
  for (int helmet : {u.nHelmetR, u.nHelmetL, u.nHelmetDR, u.nHelmetDL}) {
    // The variants that a user-created player may choose.
    if (helmet != -1) AddListUseParts(helmet + 1), AddListUseParts(helmet + 2);
  }
  return true;
}

void ResourceCacheManager::PreLoadPlayerDefaultParts(bool useUnderShirts, const EquipList& equipList) {
  for (int place = 0; place < Count(equipList); ++place) {
    if (!IsCovered(useUnderShirts, place)) AddListUseParts(equipList[place]);
  }
}

void ResourceCacheManager::PreLoadPlayerEquipItemParts(const EquipMapping::Slots& slots) {
  for (const auto& [slot, partsID] : slots) AddListUseParts(partsID);
}

void ResourceCacheManager::AddListUseParts(int partsID) {
  // Tables use 0 and negative values for empty places, so these are dropped here and callers can
  // pass ids unchecked. Duplicates are dropped too, so each part is loaded once.
  if (partsID > 0 && !Contains(listUseParts, partsID)) listUseParts.push_back(partsID);
}

void ResourceCacheManager::PreLoadBackNumber(int uniformID) {
  if (!isTool && !isViewer) LoadBackNumber(uniformID);
}

void ResourceCacheManager::PreLoadNameTexture(const TeamUniformData* uniform, std::string_view nameTexture,
                                              bool isMyPlayer) {
  if (isTool) return PreLoadNameTexture_MyPlayer();
  // The player's own plate is used only if the uniform shows names and the player isn't
  // user-created; otherwise the shared "NONAME" plate is loaded.
  if (uniform) LoadTexture(kBackNameFolder, !isMyPlayer && uniform->useNameTexture ? nameTexture : kNoName);
}

void ResourceCacheManager::PreLoadNameTexture_MyPlayer() {
  // The folder is listed without its final slash, but each plate is then loaded from the folder
  // with the slash.
  for (const auto& path : AssetLoader::LoadAllAssets(kBackNameFolder.substr(0, kBackNameFolder.size() - 1))) {
    LoadTexture(kBackNameFolder, AssetLoader::GetAssetName(path));
  }
}

void ResourceCacheManager::PreLoadPlayerSetItemCheck(const EquipMapping::Sets& setList, const Match::Player* player) {
  if (isTool || isViewer) {
    // In the tool and the viewer both arguments are ignored, since any set may be shown. Clearing
    // first makes the loop load the effect textures again.
    setItemEffData.clear();
    for (const auto& effect : EquipSetEffectTBL::Rows()) {
      if (effect.setUID > 0) LoadSetEffect(effect);
    }
  } else if (player) {
    for (int setID : player->GetSetEquipIDs()) {
      // Only parts that the mapping lists under one of the player's sets are looked up, and a pair
      // of set and part without a table row has no effect.
      for (int partsID : setList.Get(setID)) {
        if (const auto* effect = EquipSetEffectTBL::GetData_ItemUID(setID, partsID)) LoadSetEffect(*effect);
      }
    }
  }
}
