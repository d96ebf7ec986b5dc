using Balance;

// dotnet run --project tools/Balance
BalanceReport.Print(new Plan());
