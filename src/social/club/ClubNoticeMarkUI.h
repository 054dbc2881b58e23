#pragma once

#include "ui/notice/NoticeMarkManager.h"

/// The badge of something that waits in the club.
class ClubNoticeMarkUI : public INoticeMark {
 public:
  void Describe(Fields& f) override { FIELD(eType); }
  NoticeMarkType markType() const override { return NoticeMarkType::Club; }
  NoticeKey noticeKey() const override { return eType; }

  ClubNoticeType Notice() const { return eType; }
  /// Shows at the next refresh.
  void SetType(ClubNoticeType type) { eType = type; }
  void Refresh();

 protected:
  void OnStart() override { Refresh(); }
  void OnDestroy() override { NoticeMarkManager::Inst().DeleteNoticeMarkUI(this); }

 private:
  ClubNoticeType eType = ClubNoticeType::None;
};
