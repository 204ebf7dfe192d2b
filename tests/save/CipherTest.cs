/*
 * Checks the enciphering of texts and of the save file, whose key comes from an environment
 * variable. The constructor sets a known key before each test and Dispose puts the earlier value
 * back, since the variable belongs to the whole process. Tests that need another key, or none,
 * change it through UseKey in between.
 */
using System.Security.Cryptography;
using System.Xml.Linq;

namespace Lumora.Tests;

public class CipherTest : GameTest
{
    /// <summary>
    /// 32 digits; shorter keys and keys with a letter are refused.
    /// </summary>
    const string Key = "01234567890123456789012345678901";
    const string OtherKey = "99999999999999999999999999999999";

    /// <summary>"Lumora 루모라", 16 bytes, as another program enciphers it with the key.</summary>
    const string Known = "IstK4TFPzv+WtiLoLNDDHGbRJlRRJd5ouCGiZ3c7nnM=";

    /// <summary>
    /// Field initializers run before the constructor's body, so this reads the value before UseKey
    /// replaces it.
    /// </summary>
    readonly string? _keyBefore = Environment.GetEnvironmentVariable(DataEncryptDecrypt.KeySetting);

    public CipherTest() => UseKey(Key);

    string File => Device.Files.Read("trainee.xml");

    public override void Dispose()
    {
        UseKey(_keyBefore);
        base.Dispose();
    }

    /// <summary>
    /// Null removes the variable.
    /// </summary>
    static void UseKey(string? key) => Environment.SetEnvironmentVariable(DataEncryptDecrypt.KeySetting, key);

    static xmlcont Boot()
    {
        Game.Boot();
        return Scene.Find<xmlcont>("Main_panel")!;
    }

    [Fact]
    public void The_format_is_the_one_that_other_programs_read()
    {
        Assert.Equal(Known, DataEncryptDecrypt.encryData("Lumora 루모라"));
        Assert.Equal("Lumora 루모라", DataEncryptDecrypt.Decrypt(Known));

        var empty = DataEncryptDecrypt.encryData("");
        // No bytes still give one padded block of 16, which is 24 characters in Base64.
        Assert.Equal(24, empty.Length);
        Assert.Equal("", DataEncryptDecrypt.Decrypt(empty));
    }

    [Fact]
    public void What_was_not_enciphered_with_this_key_is_refused()
    {
        Assert.Throws<FormatException>(() => DataEncryptDecrypt.Decrypt("no Base64!"));
        // Valid Base64, but 3 bytes are not a whole block; an empty text has no block at all.
        Assert.ThrowsAny<CryptographicException>(() => DataEncryptDecrypt.Decrypt("AAAA"));
        Assert.ThrowsAny<CryptographicException>(() => DataEncryptDecrypt.Decrypt(""));

        UseKey(OtherKey);
        Assert.ThrowsAny<CryptographicException>(() => DataEncryptDecrypt.Decrypt(Known));
    }

    [Theory]
    [InlineData(null)]
    [InlineData("0123456789012345")]
    [InlineData("0123456789012345678901234567890x")]
    public void Without_a_proper_key_the_message_names_the_setting_and_never_its_value(string? key)
    {
        UseKey(key);

        var error = Assert.Throws<InvalidOperationException>(() => DataEncryptDecrypt.encryData("text"));

        Assert.Contains(DataEncryptDecrypt.KeySetting, error.Message);
        // Both bad keys begin with these digits, so finding them would mean that the message
        // quotes the key.
        Assert.DoesNotContain("0123", error.Message);
        Assert.Throws<InvalidOperationException>(() => DataEncryptDecrypt.Decrypt(Known));
    }

    [Fact]
    public void The_save_file_comes_back_letter_for_letter_and_a_failure_leaves_it_alone()
    {
        var save = Boot();
        // An XML reader turns \r\n into \n unless the return is escaped, so this name tests more
        // than the markup characters.
        Store.Set("CompanyName", "별 <&>\r\n");
        Assert.True(save.SaveFileForFirebase());
        var plain = File;

        // The file is still plain, so its text isn't Base64; the failure must come before anything
        // is written.
        Assert.Throws<FormatException>(save.DencryData_SaveXml);
        Assert.Equal(plain, File);

        save.EncryData_SavedXML();
        var enciphered = File;
        var root = XDocument.Parse(enciphered).Root!;
        Assert.Equal("dataroot", root.Name);
        // The enciphered file is still XML, with the whole content as text in the root.
        Assert.False(root.HasElements);

        UseKey(null);
        Assert.Throws<InvalidOperationException>(save.DencryData_SaveXml);
        Assert.Equal(enciphered, File);

        UseKey(Key);
        save.DencryData_SaveXml();
        Assert.Equal(plain, File);
    }

    [Fact]
    public void Enciphering_the_master_copy_touches_no_file_and_no_later_save()
    {
        var save = Boot();
        var before = File;

        save.EncryData_ResourceXML();

        // What is enciphered is the content of the root, without the root's own tag.
        Assert.StartsWith("\n<CharacterInfo>", DataEncryptDecrypt.Decrypt(save.EncipheredMasterCopy!.Root!.Value));
        Assert.Equal(before, File);

        // Without a file the next save has to start from the master copy. Had that been enciphered
        // in place, no people would be found.
        Device.Files.Delete("trainee.xml");
        Assert.True(save.SaveFileForFirebase());
        Assert.Equal(Character.Count, xmlcont.People(xmlcont.Parse(File)).Count);
    }
}
