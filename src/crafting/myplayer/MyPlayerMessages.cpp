/*
 * Writes the requests about created players and applies the server's answers to the local data.
 * Each answer handler returns a failed result before it reads anything more, then reads its fields
 * in packet order, and changes cards, items and balances only after the last read. Training
 * answers go through Grow, which edits the card in the collection and replaces the copy in
 * MyPlayerManager. The order and width of the reads and writes are the packet format, so they
 * can't be rearranged freely.
 */
#include "crafting/myplayer/MyPlayerMessages.h"

#include "cards/CardManager.h"
#include "cards/equipment/EquipManager.h"
#include "cards/myplayer/ChargeFormTBL.h"
#include "crafting/myplayer/MyPlayerManager.h"
#include "net/ReadArray.h"
#include "net/Request.h"
#include "user/Balances.h"
#include "user/items/ItemManager.h"

namespace Net::GProtocol {
namespace {

/// These answers begin with a result of four bytes.
Result AnswerOf(PROTOCOL_TYPE request, PacketRead& in) { return Answer<int32_t>(request, in); }

/// Applies `change` to the player's card, and gives the screens a new copy of it. Does nothing if the card is gone.
template <class Change>
void Grow(int uniqueID, Change change) {
  Ptr<MyPlayerBase> card = CardManager::Inst().FindCard_MyPlayer(uniqueID);
  if (!card) return;
  change(*card);
  // Cloned after the change, so that the copy contains it. The previous copy is let go here, so a
  // reference from myPlayer() must not be kept across an answer.
  MyPlayerManager::Inst().myplayer = card->Clone();
}

struct Stack {
  // Values in braces are evaluated from left to right, so the id is read before the count. With
  // parentheses the order would not be guaranteed.
  static Stack Read(PacketRead& in) { return {.uniqueID = in.ReadInt32(), .count = in.ReadInt32()}; }
  void Apply() const { ItemManager::Inst().ChangeItemCount(uniqueID, count); }

  int uniqueID, count;
};

struct PitchValues {
  static PitchValues Read(PacketRead& in) {
    // The members have to stay in packet order, because their order here is also the order of the
    // reads: one byte for the type, then four values of 16 bits.
    return {.type = in.ReadByte(),
            .control = in.ReadInt16(),
            .move = in.ReadInt16(),
            .power = in.ReadInt16(),
            .speed = in.ReadInt16()};
  }

  int type, control, move, power, speed;
};

/// Gives a new player his main position and, if he is a pitcher, his first pitches.
void SetBeginnings(MyPlayerBase& card) {
  // Relies on the main position that Fill has set on the card.
  int main = ToInt(card.playerBase->mainPosition());
  // An entry counts as learnt only if its position equals its index. 255 matches no index, so for
  // main position 4 only entry 4, set to {4, 0} below, is valid.
  card.positionGrowStat.fill({255, 0});
  At(card.positionGrowStat, main) = {main, 0};
  card.pitchGrowStat = {};
  card.SetInitPitchData();
  // Has to come last, because it calculates the stats from the positions and pitches set above.
  card.SetTendencyStat(card.tendencyType);
}

}  // namespace

Result OnSend_R_MYPLAYERCARD_CREATE(const MyPlayerBase& myplayer, int defaultFromUID, int costType, int costValue) {
  const PlayerBase& card = *myplayer.playerBase;
  // Writes the ten looks one after the other without a count, in the order from FACE to FORM_ID;
  // the answer returns them in the same form.
  auto looks = [&](PacketWriter& out) {
    for (int value : myplayer.costumeDataValue.myPlayerCostumeData) out.Write(value);
  };
  // The casts set the width of each field in the packet. Dropping one would write a wider value
  // and shift all fields behind it.
  return Request(PROTOCOL_TYPE::R_MYPLAYERCARD_CREATE, uint8_t(myplayer.slotNo), TrimView(card.fullName()),
                 uint8_t(card.teamNo()), uint8_t(card.playerData->backNO), card.isPitcher(),
                 uint8_t(card.mainPosition()), uint8_t(myplayer.playerHand_MyPlayerTBL), uint8_t(myplayer.playerForm),
                 myplayer.playerFormSubSection, defaultFromUID, uint8_t(myplayer.tendencyType), uint8_t(card.playStyle),
                 looks, uint8_t(costType), int64_t{costValue});
}

Result OnRecv_A_MYPLAYERCARD_CREATE(PacketRead& in) {
  if (Result result = AnswerOf(PROTOCOL_TYPE::R_MYPLAYERCARD_CREATE, in); !result.isOK()) return result;
  int64_t gold = in.ReadInt64(), cash = in.ReadInt64();
  uint8_t slotNo = in.ReadByte();
  // Designated initialisers must follow the order of the struct, where mainPosition comes after
  // the hand and motion fields. The packet has it before them, so those fields are assigned
  // separately below.
  MyPlayerDesign design{.name = in.ReadString(),
                        .teamNo = in.ReadByte(),
                        .backNO = in.ReadByte(),
                        .isPitcher = in.ReadByte() == 1,
                        .mainPosition = PlayerPosition{in.ReadInRange(0, kPositionCount - 1)}};
  design.hand = in.ReadByte();
  design.handType = in.ReadByte();
  design.formSubSection = in.ReadInt32();
  design.specialMotionID = in.ReadInt32();
  design.tendencyType = in.ReadByte();
  int uniqueID = in.ReadInt32();
  auto playStyle = in.ReadEnum<PlayStyle>();
  uint8_t enchant = in.ReadByte(), rank = in.ReadByte();
  int64_t price = in.ReadInt64(), playPoint = in.ReadInt64();
  int skillUID = in.ReadInt32();
  auto looks = ReadArray<int, 10>(in);
  // Skips what the player has learnt, which is nothing yet.
  for (int list = 0; list < 2; ++list) in.ReadBytes(in.ReadByte());

  // The whole answer has been read by now. The card is built from the server's values, not from
  // the draft that was sent.
  ApplyBalances(gold, cash);
  Ptr<MyPlayerBase> card = CardManager::Inst().BuildCard_MyPlayer(uniqueID, enchant, rank);
  card->slotNo = slotNo;
  card->playPoint = playPoint;
  // The looks have to be in place before Fill, which derives the rest of the player from the
  // design.
  card->costumeDataValue.myPlayerCostumeData = looks;
  card->playerBase->playStyle = playStyle;
  card->playerBase->skillUID = skillUID;
  card->playerBase->price = price;
  card->playerBase->SetRemainRecharter(kFullContract);
  card->Fill(design);
  // Comes after Fill, whose main position it needs, and calculates the stats for the beginner's
  // positions and pitches.
  SetBeginnings(*card);
  // A motion that the user owns already is not added a second time.
  MyPlayerManager::Inst().SetHaveMotion(design.specialMotionID);
  MyPlayerManager::Inst().SetSlotDataBySlotNo(slotNo, /*isLock*/ false, /*isEmpty*/ false);
  return Result::OK;
}

Result OnSend_R_MYPLAYERCARD_DELETE(int slotNo, int uniqueID) {
  return Request(PROTOCOL_TYPE::R_MYPLAYERCARD_DELETE, uint8_t(slotNo), uniqueID);
}

Result OnRecv_A_MYPLAYERCARD_DELETE(PacketRead& in) {
  if (Result result = AnswerOf(PROTOCOL_TYPE::R_MYPLAYERCARD_DELETE, in); !result.isOK()) return result;
  int slotNo = in.ReadByte(), uniqueID = in.ReadInt32();
  // The slot stays open after a deletion and can take a new player.
  MyPlayerManager::Inst().SetSlotDataBySlotNo(slotNo, /*isLock*/ false, /*isEmpty*/ true);
  // The equipment is taken off while the card is still in the collection, so none is left assigned
  // to a player who is gone.
  EquipManager::Inst().RemoveEquipByPlayerUID(uniqueID);
  CardManager::Inst().RemoveCard_MyPlayer(uniqueID);
  return Result::OK;
}

Result OnSend_R_MYPLAYERCARD_SLOTOPEN(int slotNo, uint8_t costType, int64_t costValue) {
  // The type and the amount of the price already have their packet widths as parameters; only the
  // slot number has to be narrowed.
  return Request(PROTOCOL_TYPE::R_MYPLAYERCARD_SLOTOPEN, uint8_t(slotNo), costType, costValue);
}

Result OnRecv_A_MYPLAYERCARD_SLOTOPEN(PacketRead& in) {
  if (Result result = AnswerOf(PROTOCOL_TYPE::R_MYPLAYERCARD_SLOTOPEN, in); !result.isOK()) return result;
  int slotNo = in.ReadByte();
  // Unlike the answer to a creation, this one contains a single balance, and the flag tells which
  // of the two currencies it belongs to.
  bool isCash = in.ReadBoolean();
  int64_t balance = in.ReadInt64();
  MyPlayerManager::Inst().SetSlotDataBySlotNo(slotNo, /*isLock*/ false, /*isEmpty*/ true);
  // The balance is applied even if the slot number is not in the list.
  ApplyBalance(isCash ? E_GAME_MONEY::eGM_CASH : E_GAME_MONEY::eGM_POINT, balance);
  return Result::OK;
}

Result OnSend_R_MYPLAYERCARD_GROWTHSTAT(int uniqueID, uint8_t position, uint8_t category, uint8_t stat,
                                        int64_t usePoint) {
  return Request(PROTOCOL_TYPE::R_MYPLAYERCARD_GROWTHSTAT, uniqueID, position, category, stat, usePoint);
}

Result OnRecv_A_MYPLAYERCARD_GROWTHSTAT(PacketRead& in) {
  if (Result result = AnswerOf(PROTOCOL_TYPE::R_MYPLAYERCARD_GROWTHSTAT, in); !result.isOK()) return result;
  int uniqueID = in.ReadInt32();
  auto stat = in.ReadEnum<PlayerAddStat>();
  int value = in.ReadByte();
  int64_t playPoint = in.ReadInt64(), price = in.ReadInt64();
  Grow(uniqueID, [&](MyPlayerBase& card) {
    // A value of 0 leaves the stat as it is, while play points and price are still taken from the
    // answer.
    if (value != 0) card.playerBase->growStatus().Set(stat, value);
    card.playPoint = playPoint;
    card.playerBase->price = price;
  });
  return Result::OK;
}

Result OnSend_R_MYPLAYERCARD_GROWTHPITCHING(int uniqueID, uint8_t position, uint8_t type, uint8_t category,
                                            int16_t stat, int64_t usePoint) {
  // The growth so far takes 16 bits for a pitch but 8 bits for a stat, so the two growth requests
  // are not interchangeable.
  return Request(PROTOCOL_TYPE::R_MYPLAYERCARD_GROWTHPITCHING, uniqueID, position, type, category, stat, usePoint);
}

Result OnRecv_A_MYPLAYERCARD_GROWTHPITCHING(PacketRead& in) {
  if (Result result = AnswerOf(PROTOCOL_TYPE::R_MYPLAYERCARD_GROWTHPITCHING, in); !result.isOK()) return result;
  int uniqueID = in.ReadInt32();
  auto [type, control, move, power, speed] = PitchValues::Read(in);
  int64_t playPoint = in.ReadInt64(), price = in.ReadInt64();
  Grow(uniqueID, [=](MyPlayerBase& card) {
    // The type selects the growth slot; the four values are passed on as the server sent them.
    card.SetGrowPitchStatID(type, control, move, power, speed);
    card.playPoint = playPoint;
    card.playerBase->price = price;
  });
  return Result::OK;
}

Result OnSend_R_MYPLAYERCARD_PLAYPOINT_ITEMUSE(uint8_t slotNo, int uniqueID, const std::vector<ItemDatas>& itemDatas) {
  // The list starts with a count of one byte, so it can hold at most 255 entries. Each entry is
  // the item's unique id and the number used, and its itemData must not be null.
  return Request(PROTOCOL_TYPE::R_MYPLAYERCARD_PLAYPOINT_ITEMUSE, slotNo, uniqueID,
                 Counted<uint8_t>(itemDatas, [](PacketWriter& out, const ItemDatas& used) {
                   out.Write(used.itemData->nUniqueID, used.itemCount);
                 }));
}

Result OnRecv_A_MYPLAYERCARD_PLAYPOINT_ITEMUSE(PacketRead& in) {
  if (Result result = AnswerOf(PROTOCOL_TYPE::R_MYPLAYERCARD_PLAYPOINT_ITEMUSE, in); !result.isOK()) return result;
  int uniqueID = in.ReadInt32();
  // The play points follow the list in the packet, so the stacks are collected first and applied
  // later.
  auto stacks = in.ReadList([&] { return Stack::Read(in); });
  int64_t playPoint = in.ReadInt64();
  // The items belong to the user, not to the player, so their counts change even if Grow finds no
  // card.
  for (const Stack& stack : stacks) stack.Apply();
  Grow(uniqueID, [&](MyPlayerBase& card) { card.playPoint = playPoint; });
  return Result::OK;
}

Result OnSend_R_MYPLAYERCARD_POSITION_ADD(uint8_t slotNo, int uniqueID, const ItemDatas& itemData, uint8_t position) {
  // The item pointer inside itemData is dereferenced here, so the caller must have chosen an item.
  return Request(PROTOCOL_TYPE::R_MYPLAYERCARD_POSITION_ADD, slotNo, uniqueID, itemData.itemData->nUniqueID,
                 itemData.itemCount, position);
}

Result OnRecv_A_MYPLAYERCARD_POSITION_ADD(PacketRead& in) {
  if (Result result = AnswerOf(PROTOCOL_TYPE::R_MYPLAYERCARD_POSITION_ADD, in); !result.isOK()) return result;
  int uniqueID = in.ReadInt32();
  Stack stack = Stack::Read(in);
  // The position is used as an index into the card's learnt positions, hence the limited range.
  int position = in.ReadInRange(0, kPositionCount - 1), competence = in.ReadByte();
  stack.Apply();
  Grow(uniqueID, [&](MyPlayerBase& card) { card.SetPositionGrowStatID(position, competence); });
  return Result::OK;
}

Result OnSend_R_MYPLAYERCARD_PITCHINGTYPE_ADD(uint8_t slotNo, int uniqueID, const ItemDatas& itemData,
                                              uint8_t pitchingType) {
  // Unlike the request for a new position, this one sends no item count.
  return Request(PROTOCOL_TYPE::R_MYPLAYERCARD_PITCHINGTYPE_ADD, slotNo, uniqueID, itemData.itemData->nUniqueID,
                 pitchingType);
}

Result OnRecv_A_MYPLAYERCARD_PITCHINGTYPE_ADD(PacketRead& in, int& pitchingType) {
  if (Result result = AnswerOf(PROTOCOL_TYPE::R_MYPLAYERCARD_PITCHINGTYPE_ADD, in); !result.isOK()) return result;
  int uniqueID = in.ReadInt32();
  Stack stack = Stack::Read(in);
  auto [type, control, move, power, speed] = PitchValues::Read(in);
  // Read only to move past this byte; the price comes right after it.
  in.ReadByte();
  int64_t price = in.ReadInt64();
  stack.Apply();
  Grow(uniqueID, [=](MyPlayerBase& card) {
    card.SetAddPitchStatID(type, control, move, power, speed);
    card.playerBase->price = price;
  });
  // Set after every successful answer, even if the card is gone. After a refusal the caller's
  // value stays untouched.
  pitchingType = type;
  return Result::OK;
}

Result OnSend_R_MYPLAYERCARD_GROWABILITY_RESET(uint8_t slotNo, int uniqueID, uint8_t costType, int64_t costValue) {
  return Request(PROTOCOL_TYPE::R_MYPLAYERCARD_GROWTHABILITY_RESET, slotNo, uniqueID, costType, costValue);
}

Result OnRecv_A_MYPLAYERCARD_GROWABILITY_RESET(PacketRead& in) {
  if (Result result = AnswerOf(PROTOCOL_TYPE::R_MYPLAYERCARD_GROWTHABILITY_RESET, in); !result.isOK()) return result;
  int uniqueID = in.ReadInt32();
  int64_t playPoint = in.ReadInt64(), gold = in.ReadInt64(), cash = in.ReadInt64(), price = in.ReadInt64();
  // Skips the player's pitches, which have no growth any more.
  in.ReadList([&] { return PitchValues::Read(in); });
  // Both balances are applied outside Grow, so they are right even if the card no longer exists.
  ApplyBalances(gold, cash);
  Grow(uniqueID, [&](MyPlayerBase& card) {
    // The growth is cleared on the card itself instead of being copied from the skipped list.
    card.ResetGrowth();
    card.playPoint = playPoint;
    card.playerBase->price = price;
  });
  return Result::OK;
}

Result OnSend_R_MYPLAYER_FORM_SWAP(int uniqueID, int slotNo, int srcForm, int destForm) {
  // Here the unique id comes first and the slot second, the reverse of the other requests that
  // send both.
  return Request(PROTOCOL_TYPE::R_MYPLAYER_FORM_SWAP, uniqueID, uint8_t(slotNo), srcForm, destForm);
}

Result OnRecv_A_MYPLAYER_FORM_SWAP(PacketRead& in, std::string& playerName, StringId& formName) {
  if (Result result = AnswerOf(PROTOCOL_TYPE::R_MYPLAYER_FORM_SWAP, in); !result.isOK()) return result;
  int requestedID = in.ReadInt32();
  // The braces guarantee that the player's id is read before the motion's id.
  auto swaps = in.ReadList([&] { return std::pair{in.ReadInt32(), in.ReadInt32()}; });
  for (auto [uniqueID, motionUID] : swaps) {
    Ptr<MyPlayerBase> card = CardManager::Inst().FindCard_MyPlayer(uniqueID);
    // A missing card only ends its own turn; the other players in the list still get their
    // motions.
    if (!card) continue;
    card->SetSpecialMotionPath(motionUID);
    // Every player in the list gets his motion, but only the one the answer names first becomes
    // the screens' copy and supplies the names.
    if (uniqueID != requestedID) continue;
    MyPlayerManager::Inst().myplayer = card->Clone();
    playerName = card->playerBase->fullName();
    const ChargeFormData* form = ChargeFormTBL::GetData(motionUID);
    // A motion without a row in the table leaves the name at its default, while the card keeps the
    // new motion.
    formName = form ? form->formName : StringId{};
  }
  return Result::OK;
}

}  // namespace Net::GProtocol
