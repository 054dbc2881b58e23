#pragma once

#include "social/mail/scene/MailBoxSubScene.h"

class MailGroupUI;
struct MailData;

namespace Net {
struct MailRecvInfo;
}

/// The mails as a tab of the mailbox scene. They come from the server page by page, as the user scrolls.
class MailGroupScene : public MailBoxSubScene {
 public:
  static constexpr int MAIL_PAGE_COUNT = 50;
  using MailList = std::vector<Ptr<MailData>>;

  explicit MailGroupScene(MailBoxScene& scene) : MailBoxSubScene(scene, Type::Mail) {}

  void Enter() override;
  void Exit() override;

  /// From the first page on.
  void Reload();
  void RecvMailList(const Net::MailRecvInfo& page);
  /// These mails are no longer there.
  void ReceiveMail(const std::vector<int>& openMailUIDs);
  void RecvDeleteMail(int nMailUID);
  void ADRefresh();

  /// Those that have come so far, the newest first.
  MailList mails;

 private:
  void AskForNextPage();
  void AskForMore();
  void Drop(int nMailUID);
  void ShowRest();
  void OnClickAD();

  Ref<MailGroupUI> MailSceneUI;
  /// On the server.
  int totalCount = 0;
};
