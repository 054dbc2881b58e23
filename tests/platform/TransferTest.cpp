#include <future>

#include "engine/scene/World.h"
#include "engine/services/Files.h"
#include "platform/helpers/FTP.h"
#include "platform/helpers/SMTP.h"
#include "platform/helpers/StreamHelper.h"
#include "tests/support/engine/LoopbackServer.h"

using namespace Brackwood::Helper;
using namespace Brackwood::Mail;
using namespace Brackwood::WebRequest;
using testing::HasSubstr;

namespace {

using Peer = LoopbackServer::Peer;

/// FTP and mail servers without TLS, which record everything that they receive.
class TransferTest : public testing::Test {
 protected:
  ~TransferTest() override { FTP::allowClearCredentials = false; }

  void TalkFtp(const Peer& peer) {
    const Map<std::string, std::string> answers{
        {"USER", "331 "}, {"PASS", "230 "}, {"PWD", "257 \"/\""},
        {"CWD", "250 "},  {"TYPE", "200 "}, {"MKD", "257 "},
        {"STOR", "150 "}, {"QUIT", "221 "}, {"EPSV", Format("229 (|||{0}|)", data.port)}};
    peer.Write("220 \r\n");
    while (auto line = peer.ReadLine()) {
      heard += *line + "\n";
      peer.Write((*line == "MKD a" ? "550 " : answers.Get(Split(*line, ' ')[0], "500 ")) + "\r\n");
      if (line->starts_with("STOR")) {
        heard += uploaded.get_future().get();
        peer.Write("226 \r\n");
      }
    }
  }
  void TalkMail(const Peer& peer) {
    const Map<std::string, std::string> answers{
        {"EHLO", "250-x\r\n250 AUTH PLAIN"}, {"AUTH", "334 "}, {"DATA", "354 "}};
    peer.Write("220 \r\n");
    for (std::string last; auto line = peer.ReadLine();) {
      heard += *line + "\n";
      if (last == "DATA" && *line != ".") continue;
      peer.Write((last == "AUTH" ? "235 " : answers.Get(line->substr(0, 4), "250 ")) + "\r\n");
      last = line->substr(0, 4);
    }
  }

  Log::Capture log;
  TemporaryFolder folder;
  NetworkCredential login{"me", "secret"};
  std::string heard;
  std::promise<std::string> uploaded;
  LoopbackServer data{[this](const Peer& peer) { uploaded.set_value(peer.Read()); }};
  LoopbackServer ftp{[this](const Peer& peer) { TalkFtp(peer); }};
  LoopbackServer mail{[this](const Peer& peer) { TalkMail(peer); }};
};

}  // namespace

TEST_F(TransferTest, ABadArgumentIsLoggedAndAFailedWriteThrows) {
  StreamHelper::SaveToLocal({}, folder / "a");
  StreamHelper::DeleteFromLocal(folder / "a");
  EXPECT_THAT(log.errors, testing::ElementsAre(HasSubstr("null or empty"), HasSubstr("Not Exist")));
  StreamHelper::SaveToLocal(std::vector<uint8_t>{'x', 0}, folder / "a");
  EXPECT_EQ(Files::Size(folder / "a"), 2);
  EXPECT_THROW(StreamHelper::WriteText("x", folder / "a/b"), GameError);
  StreamHelper::DeleteFromLocal(folder / "a");
  EXPECT_FALSE(Files::Exists(folder / "a"));
}

TEST_F(TransferTest, FtpCreatesEachFolderAndUploads) {
  FTP::allowClearCredentials = true;
  Files::Write(folder / "file", "the\nbytes");
  std::string place = FTP::CreateDirectory(ftp.Url("ftp"), "a/b/c", login);
  EXPECT_EQ(place, ftp.Url("ftp") + "/a/b/c");
  EXPECT_TRUE(FTP::UploadFile(folder / "file", place + "/up", login));
  EXPECT_EQ(log.errors.size(), 1u) << "the server refuses to create the first folder, which exists";
  EXPECT_THROW(FTP::UploadFile(folder / "none", place + "/up", login), GameError);
  EXPECT_FALSE(FTP::UploadFile(folder / "file", ftp.Url("http") + "/up", login));
  EXPECT_EQ(FTP::CreateDirectory(ftp.Url("ftp"), "x\r\nDELE y", login), "");
  ftp.Stop();
  for (const char* part : {"MKD a\n", "CWD a\nMKD b\n", "CWD a\nCWD b\nMKD c\n", "TYPE I\nSTOR up\nthe\nbytes"})
    EXPECT_THAT(heard, HasSubstr(part));
}

TEST_F(TransferTest, NoPasswordIsSentUnencrypted) {
  Files::Write(folder / "file", "x");
  EXPECT_FALSE(FTP::UploadFile(folder / "file", ftp.Url("ftp") + "/up", login));
  EXPECT_FALSE(FTP::UploadFile(folder / "file", Format("ftp://me:secret@127.0.0.1:{0}/up", ftp.port), {}));
  ftp.Stop();
  auto client = SMTP::CreateSmtpClent("me@x.test", "secret", "", 0);
  client.port = mail.port;
  EXPECT_THROW(SMTP::SendMail(client, SMTP::CreateMailMsg("me@x.test", "you@x.test", "s", "b", "")), GameError);
  mail.Stop();
  EXPECT_THAT(heard, testing::AllOf(HasSubstr("AUTH TLS"), HasSubstr("EHLO")));
  for (const char* part : {"secret", "AUTH PLAIN", "MAIL FROM"}) EXPECT_THAT(heard, testing::Not(HasSubstr(part)));
}

TEST_F(TransferTest, MailGoesOutInTheBackgroundWithALabelInTheSendersAddress) {
  EXPECT_THROW(SMTP::CreateMailMsg("me@x.test", "a@x.test\r\nBcc: b", "", "", ""), GameError);
  std::vector<std::string> to{"a@x.test", "b@x.test"};
  std::optional<std::string> outcome;
  SMTP::AsyncSendMail({"127.0.0.1", mail.port, login, false},
                      SMTP::CreateMailMsg("me@x.test", to, "야구", "<b>hi</b>", "bug"),
                      [&](const std::string& error, const std::string& sender) { outcome = error + sender; });
  ASSERT_TRUE(Eventually([&] { return World::Inst().Advance(0.02f), outcome.has_value(); }));
  mail.Stop();
  EXPECT_EQ(outcome, "me+bug@x.test");
  for (const char* part : {"MAIL FROM:<me+bug@x.test>\nRCPT TO:<a@x.test>\nRCPT TO:<b@x.test>",
                           "Subject: =?utf-8?B?7JW86rWs?=\n", "\n\nPGI+aGk8L2I+\n.\n"}) {
    EXPECT_THAT(heard, HasSubstr(part));
  }
}
