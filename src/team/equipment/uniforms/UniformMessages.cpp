#include "team/equipment/uniforms/UniformMessages.h"

#include "cards/equipment/UniformUtility.h"
#include "cards/rosters/Roster.h"
#include "gamelog/LogSystem.h"
#include "net/Request.h"
#include "user/UserBase.h"
#include "user/items/ItemManager.h"

namespace Net::GProtocol {

using enum PROTOCOL_TYPE;

/// `state` is "1" for a uniform that is put on, "0" for one that is taken off.
static void TellLog(int invenID, std::string_view state, int rosterNo) {
  Ptr<ItemData> uniform = ItemManager::Inst().GetItemByUniqueID(invenID);
  if (!uniform) return;
  UserBase::Inst().InitPrevExchange();
  Log::LogSystem::OnSend_Uniform_Log(uniform->nItemID, state, std::to_string(rosterNo));
}

Result OnSend_R_EQUIP_UNIFORM(Bit32Flag flagRosterNo, int invenID) {
  std::vector<int> rosters;
  for (int rosterNo = Roster::defRosterNo; rosterNo <= Roster::maxRosterNo; ++rosterNo) {
    if (flagRosterNo.IsActive(rosterNo)) rosters.push_back(rosterNo);
  }
  return Request(R_EQUIP_UNIFORM, Counted<uint8_t>(rosters, [invenID](PacketWriter& out, int rosterNo) {
                   out.Write(invenID, uint8_t(rosterNo));
                 }));
}

Result OnRecv_A_EQUIP_UNIFORM(PacketRead& in) {
  struct Worn {
    int invenID, seconds, rosterNo;
  };
  if (Result result = Answer(R_EQUIP_UNIFORM, in); !result.isOK()) return result;
  auto uniforms = in.ReadList([&] {
    return Worn{.invenID = in.ReadInt32(),
                .seconds = in.ReadInt32(),
                .rosterNo = in.ReadInRange(Roster::defRosterNo, Roster::maxRosterNo)};
  });
  for (auto [invenID, seconds, rosterNo] : uniforms) {
    ItemManager::Inst().UnEquipUniform(rosterNo, 0);
    ItemManager::Inst().OnEquipUniform(rosterNo, invenID, seconds);
    Manage::Utility::RefreshUniformToRoster(rosterNo);
    TellLog(invenID, "1", rosterNo);
  }
  return Result::OK;
}

Result OnSend_R_UNEQUIP_UNIFORM(int rosterNo, int invenID) {
  return Request(R_UNEQUIP_UNIFORM, /*count*/ uint8_t{1}, invenID, uint8_t(rosterNo));
}

Result OnRecv_A_UNEQUIP_UNIFORM(PacketRead& in) {
  if (Result result = Answer(R_UNEQUIP_UNIFORM, in); !result.isOK()) return result;
  auto uniforms =
      in.ReadList([&] { return std::pair{in.ReadInt32(), in.ReadInRange(Roster::defRosterNo, Roster::maxRosterNo)}; });
  for (auto [invenID, rosterNo] : uniforms) {
    ItemManager::Inst().UnEquipUniform(rosterNo, invenID);
    Manage::Utility::RefreshUniformToRoster(rosterNo);
    TellLog(invenID, "0", rosterNo);
  }
  return Result::OK;
}

}  // namespace Net::GProtocol
