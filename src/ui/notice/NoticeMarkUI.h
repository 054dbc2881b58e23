#pragma once

#include "ui/notice/NoticeMarkManager.h"

/// The badge of an ordinary mark: `<Sprite style="badge" component="NoticeMarkUI" eType="Mail"/>`.
class NoticeMarkUI : public INoticeMark {
 public:
  void Describe(Fields& f) override { FIELD(eType); }
  NoticeMarkType markType() const override { return NoticeMarkType::Main; }
  NoticeKey noticeKey() const override { return eType; }

  NoticeType Notice() const { return eType; }
  /// Shows at the next refresh.
  void SetType(NoticeType type) { eType = type; }
  void Refresh();

 protected:
  void OnStart() override { Refresh(); }
  void OnDestroy() override { NoticeMarkManager::Inst().DeleteNoticeMarkUI(this); }

 private:
  NoticeType eType = NoticeType::None;
};
