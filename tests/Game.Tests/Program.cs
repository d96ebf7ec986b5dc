using EmberWilds.Tests;

// KilledSaveTests starts this program, and kills it while it saves
if (args is ["save", var folder])
    SavingProgram.Run(folder);
