using EmberWilds.Tests;

// KilledSaveTests starts this program as a process of its own, which saves a game until the test ends it
if (args is ["save", var folder])
    SavingProgram.Run(folder);
