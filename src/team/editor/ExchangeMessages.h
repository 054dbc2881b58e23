#pragma once

namespace TeamManage {
class SetInfo;
}

/// The exchanges that are picked in the roster editor, as requests.
namespace Net::GProtocol {

void OnSend_R_TEAMCARD_SWAPLINEUP(const TeamManage::SetInfo& picks);
void OnSend_R_TEAMCARD_SWAPLINEUP_POSITION(const TeamManage::SetInfo& picks);
void OnSend_R_TEAMCARD_SWAPINVEN(const TeamManage::SetInfo& picks);
void OnSend_R_TEAMSTAFF_SWAPINVEN(const TeamManage::SetInfo& picks);

}  // namespace Net::GProtocol
