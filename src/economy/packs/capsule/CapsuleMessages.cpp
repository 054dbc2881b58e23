#include "economy/packs/capsule/CapsuleMessages.h"

#include "net/ReadArray.h"
#include "net/Request.h"
#include "user/Balances.h"

namespace Net::GProtocol {
namespace {

using enum PROTOCOL_TYPE;
using namespace Capsule;

constexpr Result kReplaced{ToInt(CapsuleRefusal::OtherMachine)};

CapsuleManager& Machine() { return CapsuleManager::Inst(); }

}  // namespace

Result OnSend_R_CAPSULEGACHA_INFO() { return Request(R_CAPSULEGACHA_INFO); }

Result OnRecv_A_CAPSULEGACHA_INFO(PacketRead& in) {
  Answered(R_CAPSULEGACHA_INFO);
  int uid = in.ReadInt32();
  if (uid == 0) return kReplaced;
  int totalQts = in.ReadInt32();
  auto items = ReadArray<int, CAPSULE_MAX>(in), amounts = ReadArray<int, CAPSULE_MAX>(in),
       remainQts = ReadArray<int, CAPSULE_MAX>(in);
  int expireSec = in.ReadInt32(), coins = in.ReadInt32();
  auto winners = in.ReadList(
      [&] { return CapsuleRanking{.type = in.ReadByte(), .teamName = in.ReadString(), .country = in.ReadByte()}; });
  int eventCoin = in.ReadInt32(), eventCash = in.ReadInt32();

  CapsuleManager& machine = Machine();
  machine.uid = uid;
  machine.totalQts = totalQts;
  machine.timer.Active(expireSec);
  machine.SetRemainCoin(coins);
  machine.lstData.clear();
  for (int type = 0; type < CAPSULE_MAX; ++type)
    machine.lstData.push_back({uint8_t(type), items[type], amounts[type], remainQts[type]});
  machine.lstRanking = std::move(winners);
  machine.eventCoin = eventCoin;
  machine.eventCash = eventCash;
  return Result::OK;
}

Result OnSend_R_CAPSULEGACHA_TRIGGER(bool isCash, int coin, int cash) {
  return Request(R_CAPSULEGACHA_TRIGGER, Machine().uid, isCash, coin, cash);
}

Result OnRecv_A_CAPSULEGACHA_TRIGGER(PacketRead& in, CapsuleTriggerResult& result) {
  if (Result answer = Answer(R_CAPSULEGACHA_TRIGGER, in); !answer.isOK()) return answer;
  if (in.ReadInt32() != Machine().uid) return kReplaced;
  in.Into(result.type, result.itemUID, result.itemQt);
  auto remainQts = ReadArray<int, CAPSULE_MAX>(in);
  int coins = in.ReadInt32();
  int64_t cash = in.ReadInt64();
  Machine().UpdateRemainQts(remainQts);
  Machine().SetRemainCoin(coins);
  ApplyBalance(E_GAME_MONEY::eGM_CASH, cash);
  return Result::OK;
}

Result OnSend_N_CAPSULEGACHA_UPDATE() { return Notify(N_CAPSULEGACHA_UPDATE, Machine().uid); }

Result OnRecv_E_CAPSULEGACHA_UPDATE(PacketRead& in) {
  if (in.ReadInt32() != Machine().uid) return kReplaced;
  Machine().UpdateRemainQts(ReadArray<int, CAPSULE_MAX>(in));
  return Result::OK;
}

}  // namespace Net::GProtocol
