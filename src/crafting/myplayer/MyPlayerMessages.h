#pragma once

#include "net/Result.h"
#include "user/items/ItemDatas.h"

class MyPlayerBase;
class PacketRead;

// Messages to create, train and delete the user's own players. Each answer changes the player's card in the collection;
// after training, it also replaces the copy that the screens show.
namespace Net::GProtocol {

/// The chosen delivery or stance comes with one free motion. `defaultFromUID` is that motion's row in `ChargeFormTBL`.
Result OnSend_R_MYPLAYERCARD_CREATE(const MyPlayerBase& myplayer, int defaultFromUID, int costType, int costValue);
Result OnRecv_A_MYPLAYERCARD_CREATE(PacketRead& in);
enum class MyPlayerDeleteRefusal : int { InRoster = 3, Locked };
Result OnSend_R_MYPLAYERCARD_DELETE(int slotNo, int uniqueID);
Result OnRecv_A_MYPLAYERCARD_DELETE(PacketRead& in);
enum class SlotOpenRefusal : int { CannotAfford = 1 };
Result OnSend_R_MYPLAYERCARD_SLOTOPEN(int slotNo, uint8_t costType, int64_t costValue);
Result OnRecv_A_MYPLAYERCARD_SLOTOPEN(PacketRead& in);

/// The server's reasons to refuse growth of a stat or a pitch.
enum class MyPlayerGrowthRefusal : int { TooFewPoints = 1 };
/// Buys one step of growth for the stat `category`. Despite its name, `stat` is how much it has grown so far.
/// `usePoint` is the price in play points.
Result OnSend_R_MYPLAYERCARD_GROWTHSTAT(int uniqueID, uint8_t position, uint8_t category, uint8_t stat,
                                        int64_t usePoint);
Result OnRecv_A_MYPLAYERCARD_GROWTHSTAT(PacketRead& in);
Result OnSend_R_MYPLAYERCARD_GROWTHPITCHING(int uniqueID, uint8_t position, uint8_t type, uint8_t category,
                                            int16_t stat, int64_t usePoint);
Result OnRecv_A_MYPLAYERCARD_GROWTHPITCHING(PacketRead& in);
Result OnSend_R_MYPLAYERCARD_PLAYPOINT_ITEMUSE(uint8_t slotNo, int uniqueID, const std::vector<ItemDatas>& itemDatas);
Result OnRecv_A_MYPLAYERCARD_PLAYPOINT_ITEMUSE(PacketRead& in);
enum class PositionRefusal : int { CannotLearnMore = 3, CannotLearnMore2 = 5 };
Result OnSend_R_MYPLAYERCARD_POSITION_ADD(uint8_t slotNo, int uniqueID, const ItemDatas& itemData, uint8_t position);
Result OnRecv_A_MYPLAYERCARD_POSITION_ADD(PacketRead& in);
Result OnSend_R_MYPLAYERCARD_PITCHINGTYPE_ADD(uint8_t slotNo, int uniqueID, const ItemDatas& itemData,
                                              uint8_t pitchingType);
/// `pitchingType` is set to the pitch that the player has learnt.
Result OnRecv_A_MYPLAYERCARD_PITCHINGTYPE_ADD(PacketRead& in, int& pitchingType);
enum class GrowthResetRefusal : int { CannotAfford = 2 };
Result OnSend_R_MYPLAYERCARD_GROWABILITY_RESET(uint8_t slotNo, int uniqueID, uint8_t costType, int64_t costValue);
Result OnRecv_A_MYPLAYERCARD_GROWABILITY_RESET(PacketRead& in);
Result OnSend_R_MYPLAYER_FORM_SWAP(int uniqueID, int slotNo, int srcForm, int destForm);
/// Returns the names of the player and of his new motion; both are empty if the player is gone.
Result OnRecv_A_MYPLAYER_FORM_SWAP(PacketRead& in, std::string& playerName, StringId& formName);

}  // namespace Net::GProtocol
