#pragma once

#include "ui/screens/UIBase.h"

class Label;
class Picture;
struct MailData;

namespace Unit {
class ItemUnitUI;
}

/// One mail of the list: its contents, the reason for it, and the time until it expires.
class MailListItem : public UIBase {
 public:
  struct Actions {
    Callback<std::vector<Ptr<MailData>>> receive;
    Callback<int> remove;
  };

  /// Names the item with its count, or the card; empty if the tables don't know it.
  static std::string ContentOf(const MailData& mail);
  static std::string TimeLeft(int hours);
  static void ShowDeleted(const MailData& mail);

  void Describe(Fields& f) override;
  void Apply(Ptr<MailData> mail, Actions newActions);

  void OnReceive();
  void OnDelete();

 private:
  void ShowIcon();

  Ref<Unit::ItemUnitUI> itemUI;
  Ref<Picture> texture_Player;
  Ref<Label> label_Kind, label_Content, label_Time;
  Ptr<MailData> maildata;
  Actions actions;
};
