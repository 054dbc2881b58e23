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

  /// Loads the list again from the first page.
  void Reload();
  void RecvMailList(const Net::MailRecvInfo& page);
  /// Removes these mails, whose contents the user has taken, from the list.
  void ReceiveMail(const std::vector<int>& openMailUIDs);
  void RecvDeleteMail(int nMailUID);
  void ADRefresh();

  /// The mails that have come so far, the newest first.
  MailList mails;

 private:
  void AskForNextPage();
  void AskForMore();
  void Drop(int nMailUID);
  void ShowRest();
  void OnClickAD();

  Ref<MailGroupUI> MailSceneUI;
  /// The number of mails on the server.
  int totalCount = 0;
};
