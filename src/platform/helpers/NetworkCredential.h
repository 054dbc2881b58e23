#pragma once

struct NetworkCredential {
  std::string userName, password;
};
