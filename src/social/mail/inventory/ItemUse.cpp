#include "social/mail/inventory/ItemUse.h"

#include "cards/links/TeamManageSubSceneType.h"
#include "economy/market/PlayerRecruitSubSceneType.h"

const ItemUse& ItemUse::Of(ITEM_EFFECT_CATEGORY category) {
  using enum ITEM_EFFECT_CATEGORY;
  using enum SceneType;
  constexpr int kPacks = 5, kGoldWheel = 1, kCashWheel = 2, kMyPlayerLobby = 3, kRankedMatches = 1;
  constexpr int kEquipment = ToInt(TeamManageSubSceneType::EquipManage),
                kRoster = ToInt(TeamManageSubSceneType::Roster_A);
  constexpr StringId toEquipment{901051}, toGameModes{911237}, toRoster{925001}, toVersus{901006}, toRoulette{936128},
      toHomerun{901008}, toMyPlayer{940627}, toPieces{933096};
  constexpr int kPieces = ToInt(PlayerRecruitSubSceneType::PlayerPiece);
  static const ItemUse kUses[] = {
      {PlayerPack, Way::Open, kPacks},
      {SkillPack, Way::Open, kPacks},
      {GameMoneyPack, Way::Open, kPacks},
      {StaffPack, Way::Open, kPacks},
      {PlayerPack_Select, Way::Open, kPacks},
      {Package, Way::Open},
      {CardPack_TeamSelect, Way::Open},
      {CardPack_Roster, Way::Open},
      {PieceBox, Way::PieceBox, kPacks},
      {TeamChange, Way::ChangeTeam},
      {PlayerEquip, Way::Go, 1, toEquipment, TeamManageScene, kEquipment},
      {EquipUpgradeItem, Way::Go, 1, toEquipment, TeamManageScene, kEquipment},
      {Condition, Way::Go, 1, toGameModes, GameModeScene},
      {StaminaItem, Way::Go, 1, toGameModes, GameModeScene},
      {QuickTicket, Way::Go, 1, toGameModes, GameModeScene},
      {ExpItem, Way::Go, 1, toRoster, TeamManageScene, kRoster},
      {VersusTicket, Way::Go, 1, toVersus, VersusScene, kRankedMatches},
      {HomerunTicket, Way::Go, 1, toHomerun, HomerunScene},
      {RouletteGoldItem, Way::Go, 1, toRoulette, RouletteScene, kGoldWheel},
      {RouletteCashItem, Way::Go, 1, toRoulette, RouletteScene, kCashWheel},
      {AddPitchItem, Way::Go, 1, toMyPlayer, LegendScene, kMyPlayerLobby},
      {ChangePositionItem, Way::Go, 1, toMyPlayer, LegendScene, kMyPlayerLobby},
      {PlayerPieceItem, Way::Go, 1, toPieces, PlayerRecruitScene, kPieces},
      {PlayPoint, Way::Go, 1, toMyPlayer, LegendScene, kMyPlayerLobby},
  };
  static const ItemUse kKept;
  const ItemUse* use = FindIf(kUses, [&](const ItemUse& it) { return it.category == category; });
  return use ? *use : kKept;
}
