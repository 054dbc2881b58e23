#pragma once

/// Reports the user's match in the home run derby to the server, pitch by pitch.
namespace HRDerbyMatchProtocol {

/// Makes the match that was just built send these reports.
void BindKeeper();

}  // namespace HRDerbyMatchProtocol
