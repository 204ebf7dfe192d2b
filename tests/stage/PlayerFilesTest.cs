namespace Lumora.Tests;

public class PlayerFilesTest : GameTest
{
    const string Name = "a.xml";
    const string First = "first";

    string Draft => Device.Files.Place(Name + ".new");

    public PlayerFilesTest() => Device.Files.Write(Name, First);

    /// <summary>On a full disk, what is half written would take the last room.</summary>
    [Fact]
    public void A_write_that_fails_leaves_the_old_file_and_nothing_beside_it()
    {
        const int TooLong = 100_000;

        var refusal = new IOException("refused");
        Assert.Same(
            refusal,
            Assert.Throws<IOException>(() => Device.Files.Write(Name, "second", check: _ => throw refusal))
        );
        Assert.Equal([Device.Files.Place(Name)], Directory.GetFiles(Device.Files.Folder));

        if (OperatingSystem.IsLinux())
        {
            File.CreateSymbolicLink(Draft, "/dev/full"); // always a full disk
            Assert.Throws<IOException>(() => Device.Files.Write(Name, new string('x', TooLong)));
            Assert.Equal([Device.Files.Place(Name)], Directory.GetFiles(Device.Files.Folder));
        }

        Assert.Equal(First, Device.Files.Read(Name));
    }

    [Fact]
    public void What_cannot_be_deleted_either_is_logged_and_the_next_write_replaces_it()
    {
        using (var draft = File.Create(Draft))
        {
            Assert.Throws<IOException>(() => Device.Files.Write(Name, "second")); // another program holds it
        }

        File.Delete(Draft); // on Windows it could not go while it was held
        Directory.CreateDirectory(Draft);
        Assert.Throws<UnauthorizedAccessException>(() => Device.Files.Write(Name, "second"));
        Assert.Contains(Lines, line => line.Contains(Draft));

        Directory.Delete(Draft);
        Device.Files.Write(Name, "third");
        Assert.Equal("third", Device.Files.Read(Name));
    }
}
