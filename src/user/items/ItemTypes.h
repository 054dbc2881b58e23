#pragma once

/// The group of an item. It decides on the item's tab in the inventory, and on how its icon and its count are shown.
GAME_ENUM(ITEM_FILTER, int, RandomPack = 1, Package, Equip, Skill, Item, MoneyPack, GameMoney = 101, Cash, Mileage,
          UserPack)

/// What an item is. The category decides what the item's effect value means.
GAME_ENUM(ITEM_EFFECT_CATEGORY, int, PlayerPack = 1, SkillPack, GameMoneyPack, Package, Uniform, TeamEquip, PlayerEquip,
          Skill, Condition = 10, StaminaItem, ExpItem, VersusTicket, SimulTicket, QuickTicket, RouletteGoldItem,
          RouletteCashItem, TeamChange, HomerunTicket, TrainingHelpItem = 20, TrainerItem, ClubBuff, TeamCheckPack,
          CapsuleCoin, LegendContract, EnchantTrainer, TrainingPoint, StaffStyleChange, SeasonCreateItem,
          PlayStyleChangeItem = 30, EquipUpgradeItem, StaffPack, RecruitTicket, DiscountTicket, PlayerPack_Select = 37,
          CardPack_TeamSelect, CardPack_Roster, MegaPack = 40, AddPitchItem, ChangePositionItem, PlayPoint,
          EnchantEXPItem, PotentiaUpgradeItem, AwakeningEXPItem, RankupMaterialItem, PlayerPieceItem, PremiumTicket,
          RePotentialTicket = 50, ExSlotTicket, StatTransfer, GameMoney = 101, Cash, Mileage, UserPack, PieceBox,
          PlayerPiece, ClubExp, ClubGold, FriendPoint, OptionCardPack, UserStaffPack, CPIFreeCash = 998, effect_none)
