using EmberWilds.Tests;

// For KilledSaveTests
if (args is ["save", var folder])
    SavingProgram.Run(folder);
