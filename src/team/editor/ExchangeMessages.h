#pragma once

namespace TeamManage {
class SetInfo;
}

/// Requests for the exchange that the user has picked in the roster editor.
namespace Net::GProtocol {

void OnSend_R_TEAMCARD_SWAPLINEUP(const TeamManage::SetInfo& picks);
void OnSend_R_TEAMCARD_SWAPLINEUP_POSITION(const TeamManage::SetInfo& picks);
void OnSend_R_TEAMCARD_SWAPINVEN(const TeamManage::SetInfo& picks);
void OnSend_R_TEAMSTAFF_SWAPINVEN(const TeamManage::SetInfo& picks);

}  // namespace Net::GProtocol
