#pragma once

#include "ui/notice/NoticeMarkManager.h"

/// Feeds the notice marks. A counted mark shows while its counter is above 0; all but `ClearNotiData` refresh the
/// badges.
namespace Manage::Utility {

void SetNoticeMarkData(NoticeType eType, int count);
void SetNoticeMarkData(ClubNoticeType eType, int count);
// These add to the counter.
void CheckCondition(NoticeType eType, int count);
void CheckCondition(ClubNoticeType eType, int count);
void CheckNoticeMark_Auction(int count);
void CheckNoticeMark_Achievement(int count);
// So do these, but 0 clears it.
void CheckNoticeMark_Mail(int count);
void CheckNoticeMark_Friend(int count);
void CheckNoticeMark_NewDailyMission(int count);
/// The counter becomes the sum.
void CheckNoticeMark_DailyMission(int count, int addCount);

// These leave the counter alone.
void CheckNoticeMark_Inventory(bool bActive);
void CheckNoticeMark_Trophy(bool bActive);
void CheckNoticeMark_Legend(bool bActive);
void CheckNoticeMark_TopCard(bool bActive);
void CheckNoticeMark_Collection();
void CheckNoticeMark_Roulette();
void CheckNoticeMark_ItemExchange();

void CheckNoticeMark();
void ClearNotiData();

}  // namespace Manage::Utility
