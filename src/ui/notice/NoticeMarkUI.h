#pragma once

#include "ui/notice/NoticeMarkManager.h"

/// The mark for one kind of news: `<Sprite style="badge" component="NoticeMarkUI" eType="Mail"/>`.
template <class Type, NoticeMarkType kKind>
class NoticeMark : public INoticeMark {
 public:
  void Describe(Fields& f) override { FIELD(eType); }
  NoticeMarkType markType() const override { return kKind; }
  NoticeKey noticeKey() const override { return eType; }

  Type Notice() const { return eType; }
  /// Takes effect at the next `Refresh`.
  void SetType(Type type) { eType = type; }
  void Refresh() {
    NoticeMarkManager::Inst().AddNoticeMarkUI(this);
    object().SetActive(NoticeMarkManager::Inst().GetActiveNoticeState(eType));
  }

 protected:
  void OnStart() override { Refresh(); }
  void OnDestroy() override { NoticeMarkManager::Inst().DeleteNoticeMarkUI(this); }

 private:
  Type eType = Type::None;
};

class NoticeMarkUI : public NoticeMark<NoticeType, NoticeMarkType::Main> {};
/// The mark for one kind of news in the club.
class ClubNoticeMarkUI : public NoticeMark<ClubNoticeType, NoticeMarkType::Club> {};
